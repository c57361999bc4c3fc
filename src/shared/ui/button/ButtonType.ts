/** The looks of a button; without a type it has the main look. */
export enum ButtonType {
  Main = 0,
  Secondary = 1,
  SecondaryGray = 2,
  Link = 3,
}
