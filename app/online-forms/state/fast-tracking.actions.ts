export class HomePageGetFastTracking {
  static readonly type = '[HomePage] Get fast tracking';
}

export class DemandesPageGetFastTracking {
  static readonly type = '[DemandesPage] Get fast tracking';
}

/** Loads the list again after a request was sent. */
export class ClearFastTracking {
  static readonly type = '[FastState] Clear fast tracking';
}
