/*
 * Defines the actions that ask for a page of the claims area and carry what its URL needs. Callers
 * dispatch them through NGXS, and the claims navigation state turns them into router navigations.
 * NGXS finds the handler by the static `type`, so each concrete class has its own text, while the
 * abstract bases just share constructors.
 */
import { NavigateAction } from 'app/core/state/navigate-action';
import type { Contract } from 'app/customer/api/customer-records';
import type { ClaimDeclaration } from '../rules/claim-declaration';

export class NavigateToClaimsPage extends NavigateAction {
  static readonly type = '[Navigate] Claims Page';
}

/**
 * The subclasses have the same instance shape, so the compiler accepts one in place of another.
 * Just their `type` decides which page opens.
 */
abstract class OfClaim extends NavigateAction {
  constructor(readonly claimId: string) {
    super();
  }
}

export class NavigateToClaimsDetailPage extends OfClaim {
  static readonly type = '[Navigate] Claims Detail Page';
}

export class NavigateToClaimSummaryPage extends OfClaim {
  static readonly type = '[Navigate] Claim Summary Page';
}

export class NavigateToClaimsJuridicProtectionDetailPage extends OfClaim {
  static readonly type = '[Navigate] Claims Juridic Protection Detail Page';
}

export class NavigateToClaimsContractsPage extends NavigateAction {
  static readonly type = '[Navigate] Claims Contracts Page';

  /**
   * Without a contract number, the page opens for the family alone and the URL has no `contrat`
   * parameter.
   */
  constructor(
    readonly familyType: string,
    readonly contractNumber?: string,
  ) {
    super();
  }
}

export class NavigateToClaimsEventsPage extends NavigateAction {
  static readonly type = '[Navigate] Claims Events Page';

  constructor(
    readonly familyType: string,
    readonly contractNumber?: string,
  ) {
    super();
  }
}

/** Begins to declare a claim for the contract, or for one of its vehicles. */
export class NavigateToClaimsCustomerInfosPage extends NavigateAction {
  static readonly type = '[Navigate] Claims Customer Infos Page';

  /**
   * Takes the whole contract, not its number as the other actions do, because the handler stores
   * it as the declaration's product. Just the number goes into the URL.
   */
  constructor(
    readonly familyType: string,
    readonly contract: Contract,
    readonly vehicle?: ClaimDeclaration['vehicle'],
  ) {
    super();
  }
}

/** Opens a page of a claim's declaration. By then, the customer has chosen the event, such as a theft. */
abstract class OfEvent extends NavigateAction {
  /**
   * The contract number comes third here but second in the actions for the contracts and events
   * pages. Both optional values are strings, so a number passed in the event's place compiles and
   * ends up in the `evenement` parameter. Pass undefined for an unknown event.
   */
  constructor(
    readonly familyType: string,
    readonly eventCode?: string,
    readonly contractNumber?: string,
  ) {
    super();
  }
}

export class NavigateToClaimsDurationAndNeededDocsPage extends OfEvent {
  static readonly type = '[Navigate] Claims Duration And Needed Docs Page';
}

export class NavigateToClaimsAutoGreenCardPage extends OfEvent {
  static readonly type = '[Navigate] Claims Auto Green Card Page';
}

export class NavigateToClaimsBdgAutoPartnersPage extends OfEvent {
  static readonly type = '[Navigate] Claims BDG Auto Partners Page';
}

export class NavigateToClaimsConfirmationPage extends OfEvent {
  static readonly type = '[Navigate] Claims Confirmation Page';
}

export class NavigateToClaimsSurveyFormPage extends OfEvent {
  static readonly type = '[Navigate] Claims Survey Form Page';
}

/** Ends the declaration without declaring the claim. The error type, if any, tells why. */
export class NavigateToClaimExitDeclarationPage extends NavigateAction {
  static readonly type = '[Navigate] Claim Exit Declaration Page';

  /**
   * Travels as the `errorType` query parameter, so it stays in the URL when the page is reloaded.
   */
  constructor(readonly errorType?: string) {
    super();
  }
}

/** Ends the declaration on the page with the claims engine's own texts. */
export class NavigateToClaimGenericExitDeclarationPage extends NavigateAction {
  static readonly type = '[Navigate] Claim Generic Exit Declaration Page';

  constructor(readonly errorType?: string) {
    super();
  }
}

/**
 * Carries no data: the route, the query and the state that allows going back are fixed in the
 * navigation table.
 */
export class NavigateFromClaimToContactPage extends NavigateAction {
  static readonly type = '[Navigate] Claim to Contact Page';
}
