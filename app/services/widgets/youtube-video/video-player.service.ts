import { Injectable, inject } from '@angular/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { loadOutsideScript } from 'app/core/platform/outside-script';

/** The part of the video player's API that the app uses. */
export interface VideoPlayer {
  destroy(): void;
}

interface PlayerOptions {
  /** Origin of the page that the player shows. */
  host: string;
  videoId: string;
  width: string;
  height: string;
  events: { onStateChange: (event: { data: number }) => void };
}

export interface VideoPlayerApi {
  /** Replaces the element with the player. */
  Player: new (place: Element, options: PlayerOptions) => VideoPlayer;
}

declare global {
  interface Window {
    YT?: VideoPlayerApi;
    /** Called by the video site's script when players can be created. */
    onYouTubeIframeAPIReady?: () => void;
  }
}

/** Loads the video site's script only once, for the first video. */
@Injectable({ providedIn: 'root' })
export class VideoPlayerService {
  private readonly environment = inject(EnvironmentService);
  private api?: Promise<VideoPlayerApi>;

  /** Whether a video site is configured. */
  readonly isThere = !!this.environment.environment.videoPlayerUrl;

  load(): Promise<VideoPlayerApi> {
    return (this.api ??= new Promise((resolve, reject) => {
      window.onYouTubeIframeAPIReady = () => resolve(window.YT!);
      loadOutsideScript(this.environment.environment.videoPlayerUrl).catch(reject);
    }));
  }

  /** Returns the URL of the video's own page. */
  addressOf(id: string): string {
    return new URL(`/watch?v=${id}`, this.environment.environment.videoPlayerUrl).href;
  }
}
