/** Loads the list for the home page or for the profile menu, unless it's there. */
export class HomePageGetFastTracking {
  static readonly type = '[HomePage] Get fast tracking';
}

export class DemandesPageGetFastTracking {
  static readonly type = '[DemandesPage] Get fast tracking';
}

/** Marks the list as outdated after a request was sent. */
export class ClearFastTracking {
  static readonly type = '[FastState] Clear fast tracking';
}
