// Opens the simulated page "Site partenaire" in place of an invented site such as https://quelvia.example, which the browser couldn't find.
{
  const INVENTED = /^\s*https:\/\/([\w.-]+)\.example(?=[/?#]|$)/;
  const partners = new URL('/partners/', document.currentScript.src);
  const replaced = (address) => String(address).replace(INVENTED, `${partners}$1`);

  const open = window.open.bind(window);
  window.open = (address = '', ...given) => open(replaced(address), ...given);

  const { submit } = HTMLFormElement.prototype;
  HTMLFormElement.prototype.submit = function () {
    this.action = replaced(this.action);
    submit.call(this);
  };

  const replaceLink = (event) => {
    // The link may be in a shadow root, so it isn't the event's target here.
    const link = event.composedPath().find(({ href }) => INVENTED.test(href));
    if (link) link.href = replaced(link.href);
  };
  // The other two are clicks with the middle and the right button.
  for (const click of ['click', 'auxclick', 'contextmenu']) addEventListener(click, replaceLink, true);
}
