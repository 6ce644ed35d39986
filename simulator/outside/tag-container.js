// Replaces both analytics containers. Records in `window.tagRecords` what the app reports, with the page's variables at that moment.
{
  const container = document.currentScript.id;
  const note = (details) => window.tagRecords.push({ container, ...details, variables: { ...window.tc_vars } });

  window.tagRecords ??= [];
  window.tagContainers ??= {};
  window.tagContainers[container] = {
    capture: (event, element, record) => note({ event, element: element?.localName, record }),
    reload: (options) => note({ event: 'page', options }),
    showPrivacyCenter: () => note({ event: 'privacy-center' }),
  };
}
