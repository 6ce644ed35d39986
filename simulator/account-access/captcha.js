// In place of the captcha's script, with the calls that the app makes: everybody passes, and each pass has a token of its own.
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
      // As the real one, it answers only once until it is reset.
      if (widget.token) return;
      const token = (widget.token = `jeton-${crypto.randomUUID()}`);
      setTimeout(() => widget.token === token && widget.callback(token), 50);
    },
    reset: (id) => (widgets[id].token = undefined),
  };
}
