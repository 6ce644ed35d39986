/** Everything that differs between the back-end environments: one JSON file for each, all members texts. */
export interface Environment {
  /** Short environment name. */
  env: string;
  /** Long environment name. */
  envFullName: string;
  /** Two-digit code per environment. */
  prevoyanceCodeBase: string;
  /** Base of the insurer's API gateway; paths beginning "/oapi-ws/api/" and "/oapi-eci-ws/" are joined to it. */
  oapiUrl: string;
  /** Base of the document-box service; requests to addresses under it carry the identity token. */
  orboxUrl: string;
  /** Base of the insurer's API platform. */
  vunaUrl: string;
  /** Base of the API-management gateway. */
  apigeeUrl: string;
  /** Address of the customer-area web site. */
  androidRedirectionUrl: string;
  /** Subscription key of the API-management gateway, sent as request header apikey. */
  apigeeApiKey: string;
  /** Base address of the OpenID Connect identity provider. */
  kyrelBaseUrl: string;
  /** Issuer of the customer-area client. */
  kyrelIssuer: string;
  /** Issuer of the wellness-programme client. */
  kyrelPulsariaIssuer: string;
  /** Client identifier of the app at the identity provider. */
  kyrelClientId: string;
  /** Client identifier for the wellness programme. */
  kyrelPulsariaClientId: string;
  /** Path of the discovery document. */
  kyrelConfigurationPath: string;
  /** Discovery path of the wellness-programme client. */
  kyrelPulsariaConfigurationPath: string;
  /** The insurer's public web site. */
  orvantisWebSite: string;
  /** Content-management back end that lists the paper request forms. */
  drupalBackEndUrl: string;
  /** Customer-area pages of the public web site. */
  orvantisCustomerAreaWebSite: string;
  /** Base of the insurer's static PDF documents. */
  orvantisDocumentDatabase: string;
  /** JSON file of the values that change without a new delivery. */
  remoteConfigUrl: string;
  /** Address of the telemetry script added to the page at start-up. */
  telemetryUrl: string;
  /** Where the scripts of the tag containers lie, in every environment. */
  tagContainersUrl: string;
  /** Web site of the wellness programme. */
  pulsariaWebsite: string;
  /** Login address of the company-customer portal, target of an auto-submitted form. */
  eceUrl: string;
  /** Access address of the savings-contract management site, target of an auto-submitted form. */
  wzUrl: string;
  /** Documents site of the savings contracts. */
  wzContractsDocumentsUrl: string;
  /** Script of the approved-garage locator widget. */
  assercarJsUrl: string;
  /** Base of the FAQ search service. */
  inbentaUrl: string;
  /** Domain key of the FAQ search service. */
  inbentaDomainKey: string;
  /** Public API key of the FAQ search service. */
  inbentaKey: string;
  /** Application identifier issued by the garage-locator provider. */
  assercarAppId: string;
  /** Application code issued by the garage-locator provider. */
  assercarAppCode: string;
  /** User-access name issued by the garage-locator provider. */
  assercarUserAccess: string;
  /** Captcha site key of the account-access forms. */
  reCAPTCHASiteKey: string;
  /** Its script, in French. */
  captchaUrl: string;
  /** Beneficiary-designation site opened from provident contracts. */
  odbUrl: string;
  /** Beneficiary-designation and wealth web service. */
  tellavoUrl: string;
  /** Path segment between apigeeUrl and the savings-proposition path. */
  sfePath: string;
  /** Request form of the remote-assistance service for seniors. */
  teleassistanceUrl: string;
  /** Request form of the household-help service. */
  householdServicesUrl: string;
  /** Request form of the home-help service. */
  homeHelpUrl: string;
  /** Release version of the delivered bundle. */
  version: string;
  /** Source revision of the delivered bundle. */
  gitReference: string;
  /** Access token of the map tiles and of geocoding. */
  mapAccessToken: string;
  /** Public holidays of metropolitan France, from the administration's calendar. */
  publicHolidaysUrl: string;
  /** Finds an address on the map; the address and ".json?access_token=…" follow. */
  mapGeocodingUrl: string;
  /** Page of a public map service that shows the way to an address. */
  mapDirectionsUrl: string;
  /** How the map draws streets; "?access_token=…" follows. */
  mapStyleUrl: string;
  /** Site that holds a fact sheet of each fund. */
  fundDocumentsUrl: string;
  /** Digital-assistance partner's site, with its access token. */
  digitalAssistanceUrl: string;
  /** Single sign-on address of the health network. */
  healthNetworkSignOnUrl: string;
  /** Script of the video site's player. */
  videoPlayerUrl: string;
  /** Booking pages of the windscreen repairers, with the insurer's identifier. */
  francePareBriseUrl: string;
  mondialPareBriseUrl: string;
  carglassUrl: string;
  /** App version, build and environment, composed after loading. */
  envInfoLabel?: string;
}
