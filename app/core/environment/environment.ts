/** What differs between the back-end environments. Each has its JSON file, in which all values are texts. */
export interface Environment {
  /** Short name, such as "prod". */
  env: string;
  envFullName: string;
  /** Two-digit code of the environment. The app doesn't use it. */
  prevoyanceCodeBase: string;
  /** Base URL of the insurer's API gateway; paths that begin with "/oapi-ws/api/" or "/oapi-eci-ws/" are appended. */
  oapiUrl: string;
  /** Base URL of the document-box service; requests below it carry the identity token. */
  orboxUrl: string;
  /** Base URL of the insurer's API platform; requests below it carry the identity token. */
  vunaUrl: string;
  /** Base of the API-management gateway. */
  apigeeUrl: string;
  /** Address of the customer-area web site. The app doesn't use it. */
  androidRedirectionUrl: string;
  /** Subscription key of the API-management gateway, sent as request header apikey. */
  apigeeApiKey: string;
  /** Base address of the OpenID Connect identity provider. */
  kyrelBaseUrl: string;
  /** Issuer named in the identity provider's tokens for the customer area. */
  kyrelIssuer: string;
  /** Issuer of the wellness-programme client. The app doesn't use it. */
  kyrelPulsariaIssuer: string;
  /** Client identifier of the app at the identity provider. */
  kyrelClientId: string;
  /** Client identifier for the wellness programme. The app doesn't use it. */
  kyrelPulsariaClientId: string;
  /** Path of the identity provider's discovery document, appended to `kyrelBaseUrl`. */
  kyrelConfigurationPath: string;
  /** Path of the discovery document for the wellness programme. The app doesn't use it. */
  kyrelPulsariaConfigurationPath: string;
  /** The insurer's public web site. */
  orvantisWebSite: string;
  /** Content-management back end that lists the paper request forms. */
  drupalBackEndUrl: string;
  /** Customer-area pages of the public web site. */
  orvantisCustomerAreaWebSite: string;
  /** Base of the insurer's static PDF documents. */
  orvantisDocumentDatabase: string;
  /** JSON file with the values that can change without a new release. */
  remoteConfigUrl: string;
  /** Address of the telemetry script added to the page at start-up. */
  telemetryUrl: string;
  /** Base URL of the scripts of the tag containers, which send the analytics. */
  tagContainersUrl: string;
  /** Web site of the wellness programme. */
  pulsariaWebsite: string;
  /** Login address of the portal for companies. The app opens it by posting a form. */
  eceUrl: string;
  /** Site on which some savings contracts are managed. The app opens it by posting a form. */
  wzUrl: string;
  /** Documents site of the savings contracts. The app doesn't use it. */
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
  /** URL of the captcha's script; the captcha's texts are in French. */
  captchaUrl: string;
  /**
   * Site on which customers with a provident contract (cover for death, incapacity and disability) choose who is paid after their death.
   */
  odbUrl: string;
  /** Site on which customers answer an adviser's proposal for their savings. */
  tellavoUrl: string;
  /** Path segment between `apigeeUrl` and the path of the savings proposals. */
  sfePath: string;
  /** Request form of the remote-assistance service for seniors. */
  teleassistanceUrl: string;
  /** Request form of the household-help service. */
  householdServicesUrl: string;
  /** Request form of the home-help service. */
  homeHelpUrl: string;
  /** Version of the release. */
  version: string;
  /** Source revision of the release. */
  gitReference: string;
  /** Access token of the map tiles and of geocoding. */
  mapAccessToken: string;
  /** Public holidays of metropolitan France, from the administration's calendar. */
  publicHolidaysUrl: string;
  /** Geocoding service, which finds an address on the map; the address and ".json?access_token=…" are appended. */
  mapGeocodingUrl: string;
  /** Page of a public map service with the directions to an address. */
  mapDirectionsUrl: string;
  /** Style of the map; "?access_token=…" is appended. */
  mapStyleUrl: string;
  /** Site with a fact sheet for each fund. */
  fundDocumentsUrl: string;
  /** Site on which drivers request help after a breakdown; the URL contains an access token. */
  digitalAssistanceUrl: string;
  /** Single sign-on address of the health network. */
  healthNetworkSignOnUrl: string;
  /** Script of the video site's player. */
  videoPlayerUrl: string;
  /** Booking pages of the windscreen repairers, with the insurer's identifier. */
  francePareBriseUrl: string;
  mondialPareBriseUrl: string;
  carglassUrl: string;
  /** Label with the app's version, build and environment. It isn't in the JSON file: `EnvironmentService` adds it. */
  envInfoLabel?: string;
}
