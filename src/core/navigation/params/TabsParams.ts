/** Opens one of the pages within a route's tabs. */
export type TabsParams<Pages> = { [Name in keyof Pages]: { screen: Name; params?: Pages[Name] } }[keyof Pages];
