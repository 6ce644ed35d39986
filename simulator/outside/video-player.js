// Replaces the player of the video site with a button that plays and pauses, and reports this as the real player does.
{
  const PLAYING = 1;
  const PAUSED = 2;

  class Player {
    constructor(place, { events }) {
      this.button = Object.assign(document.createElement('button'), { type: 'button', textContent: 'La vidéo s’afficherait ici' });
      this.button.style.cssText =
        'width: 100%; height: 100%; text-align: center; border: 0; background: #2b2624; color: #fff; font: inherit; cursor: pointer';
      let isPlaying = false;
      this.button.onclick = () => {
        isPlaying = !isPlaying;
        events.onStateChange({ data: isPlaying ? PLAYING : PAUSED });
      };
      place.replaceWith(this.button);
    }

    destroy() {
      this.button.remove();
    }
  }

  window.YT = { Player };
  window.onYouTubeIframeAPIReady?.();
}
