// The phone app logs in through a hidden browser. The simulated phone opens these pages in a frame or a pop-up instead: each page sends its
// URL to the app ({ loaded }) and runs the app's scripts ({ run }).
{
  const sites = [];
  const app = window.opener ?? window.parent;
  if (app !== window) {
    window.addEventListener('message', ({ origin, data }) => {
      if (sites.includes(origin) && typeof data?.run === 'string') (0, eval)(data.run);
    });
    app.postMessage({ loaded: location.href }, '*');
  }
}
