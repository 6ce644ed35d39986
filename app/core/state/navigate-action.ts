/** The family of the actions that open a page; their types begin with "[Navigate] ". */
export abstract class NavigateAction {}
