export enum NavigationHeaderType {
  Default = 0,
  PersonalArea = 1,
}
