export class HomePageGetFastTracking {
  static readonly type = '[HomePage] Get fast tracking';
}

export class DemandesPageGetFastTracking {
  static readonly type = '[DemandesPage] Get fast tracking';
}

/** A request was sent: the list is loaded anew when it is next shown. */
export class ClearFastTracking {
  static readonly type = '[FastState] Clear fast tracking';
}
