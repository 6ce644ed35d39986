// Replaces the captcha's script, and offers the calls that the app makes. Every visitor passes, with a new token each time.
{
  const widgets = [];

  window.grecaptcha = {
    ready: (callback) => setTimeout(callback),
    render(place, options) {
      if (!options.sitekey) throw new Error('The captcha needs its key');
      return widgets.push({ ...options, token: undefined }) - 1;
    },
    execute(id) {
      const widget = widgets[id];
      // Like the real captcha, answers only once until `reset`.
      if (widget.token) return;
      const token = (widget.token = `jeton-${crypto.randomUUID()}`);
      setTimeout(() => widget.token === token && widget.callback(token), 50);
    },
    reset: (id) => (widgets[id].token = undefined),
  };
}
