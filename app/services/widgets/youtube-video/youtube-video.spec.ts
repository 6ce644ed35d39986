/*
 * Checks that the video component renders no element at all if either the video's id or the
 * player's URL is empty.
 */
import { TestBed } from '@angular/core/testing';
import { testApp } from 'app/testing/test-app';
import { YoutubeVideoComponent } from './youtube-video.component';

// Each row leaves one condition unmet and fulfils the other.
it.each([
  ['a video', '', 'https://videos/player.js'],
  ['a configured video site', 'v1', ''],
])('shows nothing without %s', async (_, idVideo, videoPlayerUrl) => {
  testApp({ environment: { videoPlayerUrl } });
  const fixture = TestBed.createComponent(YoutubeVideoComponent);
  fixture.componentRef.setInput('idVideo', idVideo);
  // With a caption set, the test also proves that the caption disappears along with the video.
  fixture.componentRef.setInput('caption', 'caption');
  await fixture.whenStable();
  expect((fixture.nativeElement as HTMLElement).children).toHaveLength(0);
});
