export class HomePageGetFastTracking {
  static readonly type = '[HomePage] Get fast tracking';
}

export class DemandesPageGetFastTracking {
  static readonly type = '[DemandesPage] Get fast tracking';
}

/** Clears the list after a request was sent, so that it is loaded again when it is next shown. */
export class ClearFastTracking {
  static readonly type = '[FastState] Clear fast tracking';
}
