import { Component, DestroyRef, ElementRef, afterNextRender, inject, input, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { VideoPlayer, VideoPlayerService } from './video-player.service';

const PLAYING = 1;
const DEFAULT_RATIO = 0.5625;
/** Here, the video site sets no cookies before the video is played. */
const HOST = 'https://www.youtube-nocookie.com';

/** A video from the video site, as wide as its container. */
@Component({
  selector: 'ecl-youtube-video',
  imports: [TranslatePipe],
  styleUrl: './youtube-video.component.scss',
  template: `
    @if (api.isThere && idVideo()) {
      @if (caption(); as caption) {
        <p>{{ caption | translate }}</p>
      }
      @if (hasFailed()) {
        <p role="status">{{ 'services.video.error' | translate }}</p>
      } @else if (!isOnWeb) {
        <a target="_blank" rel="noopener" [href]="api.addressOf(idVideo())" (click)="tellPlay()">{{ 'services.video.open' | translate }}</a>
      } @else {
        <div #box class="box" [style.aspect-ratio]="1 / ratio()"></div>
      }
    }
  `,
})
export class YoutubeVideoComponent {
  private readonly destroyRef = inject(DestroyRef);
  private readonly tracking = inject(TrackingService);
  private readonly box = viewChild<ElementRef<Element>>('box');

  readonly idVideo = input.required<string>();
  /** Translation key of a line above the video. */
  readonly caption = input<string>();
  /** Height divided by width. */
  readonly ratio = input(DEFAULT_RATIO);
  /** Analytics event, sent each time the video starts or resumes. In the iPhone app, it is sent when the link to the video is tapped. */
  readonly trackIdPlay = input<string>();

  protected readonly api = inject(VideoPlayerService);
  /** The pages of the iPhone app have no web address, so the video site doesn't play there. A link opens the video instead. */
  protected readonly isOnWeb = location.protocol.startsWith('http');
  protected readonly hasFailed = signal(false);

  constructor() {
    afterNextRender(() => this.box() && void this.createPlayer());
  }

  protected tellPlay(): void {
    const key = this.trackIdPlay();
    if (key) this.tracking.sendTrackEvent(key);
  }

  private async createPlayer(): Promise<void> {
    try {
      const { Player } = await this.api.load();
      const box = this.box()?.nativeElement;
      if (this.destroyRef.destroyed || !box) return;
      // The player replaces the element that it is given, so it gets a new one.
      const place = box.appendChild(box.ownerDocument.createElement('div'));
      const onStateChange = ({ data }: { data: number }) => data === PLAYING && this.tellPlay();
      const options = { host: HOST, videoId: this.idVideo(), width: '100%', height: '100%', events: { onStateChange } };
      const player: VideoPlayer = new Player(place, options);
      this.destroyRef.onDestroy(() => player.destroy());
    } catch {
      this.hasFailed.set(true);
    }
  }
}
