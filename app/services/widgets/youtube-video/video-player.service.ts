import { Injectable, inject } from '@angular/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { loadOutsideScript } from 'app/core/platform/outside-script';

/** The video site's player, as far as the app uses it. */
export interface VideoPlayer {
  destroy(): void;
}

interface PlayerOptions {
  videoId: string;
  width: string;
  height: string;
  events: { onStateChange: (event: { data: number }) => void };
}

export interface VideoPlayerApi {
  /** Takes the place of the element. */
  Player: new (place: Element, options: PlayerOptions) => VideoPlayer;
}

declare global {
  interface Window {
    YT?: VideoPlayerApi;
    /** Called by the site's script once players can be made. */
    onYouTubeIframeAPIReady?: () => void;
  }
}

/** Loads the video site's script: with the first video, and once. */
@Injectable({ providedIn: 'root' })
export class VideoPlayerService {
  private readonly environment = inject(EnvironmentService);
  private api?: Promise<VideoPlayerApi>;

  /** An insurer may do without the video site. */
  readonly isThere = !!this.environment.environment.videoPlayerUrl;

  load(): Promise<VideoPlayerApi> {
    return (this.api ??= new Promise((resolve, reject) => {
      window.onYouTubeIframeAPIReady = () => resolve(window.YT!);
      loadOutsideScript(this.environment.environment.videoPlayerUrl).catch(reject);
    }));
  }

  /** The video's own page. */
  addressOf(id: string): string {
    return new URL(`/watch?v=${id}`, this.environment.environment.videoPlayerUrl).href;
  }
}
