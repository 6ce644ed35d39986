/**
 * Leads out of a request that has ended, back to the page from which it was begun. `origin` is the segment of that page's URL by which it is
 * recognised, such as the number of a contract. If the request was begun elsewhere, `open` is dispatched, which opens the page.
 */
export class ReturnFromRequest {
  static readonly type = '[Way back] Return from request';

  constructor(
    readonly origin: string,
    readonly open: object,
  ) {}
}
