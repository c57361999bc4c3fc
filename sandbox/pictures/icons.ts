/** Line icons on a square of 24, in one colour, so that the application can tint them. */
const ICONS = {
  home: '<path d="M4 11 12 4l8 7v8.2a.8.8 0 0 1-.8.8H15v-6H9v6H4.8a.8.8 0 0 1-.8-.8z"/>',
  casino:
    '<rect x="3.5" y="6" width="10" height="14" rx="2" transform="rotate(-10 8.5 13)"/><path d="M14 4.5l5.2 1.4a1.5 1.5 0 0 1 1 1.8l-2.7 10.1a1.5 1.5 0 0 1-1.9 1"/><path d="M8.4 10.2l2.3 3.1-2.9 2.5-2.3-3z"/>',
  sport:
    '<circle cx="12" cy="12" r="8.5"/><path d="M12 8l3.8 2.8-1.5 4.5H9.7l-1.5-4.5zM12 3.5V8M20 10.5l-4.2.3M17.2 18.6l-2.9-3.3M6.8 18.6l2.9-3.3M4 10.5l4.2.3"/>',
  promo:
    '<path d="M4 11h16v8.2a.8.8 0 0 1-.8.8H4.8a.8.8 0 0 1-.8-.8zM3 7h18v4H3zM12 7v13M12 7c-4.5 0-5.5-4-3-4s3 4 3 4zm0 0c4.5 0 5.5-4 3-4s-3 4-3 4z"/>',
  exchange: '<path d="M4 8.5h14.5M15 5l3.5 3.5L15 12M20 15.5H5.5M9 12l-3.5 3.5L9 19"/>',
  search: '<circle cx="11" cy="11" r="6.5"/><path d="M16 16l4.5 4.5"/>',
  menu: '<path d="M4 6.5h16M4 12h16M4 17.5h10"/>',
  popular:
    '<path d="M12 3c.8 3.5 5.5 5.5 5.5 10.5a5.5 5.5 0 0 1-11 0c0-2 1-3.2 2-4.2.3 1.5 1 2.2 1.8 2.4C9.8 8.5 10.5 5.5 12 3z"/>',
  new: '<path d="M12 3.5l2.3 5.4 5.8.5-4.4 3.8 1.3 5.7-5-3-5 3 1.3-5.7L3.9 9.4l5.8-.5z"/>',
  slots:
    '<rect x="3.5" y="5" width="15" height="14" rx="2"/><path d="M8.5 5v14M13.5 5v14M21 6.5V13M18.5 13H21"/><path d="M5 10.5h2l-1.2 3.5M10 10.5h2l-1.2 3.5M15 10.5h2L15.8 14"/>',
  live: '<circle cx="12" cy="7.5" r="3.5"/><path d="M5 20c0-4.5 3-7 7-7s7 2.5 7 7M10.5 15.5L12 17l1.5-1.5"/>',
  jackpots:
    '<ellipse cx="12" cy="6.5" rx="7" ry="3"/><path d="M5 6.5v5c0 1.7 3.1 3 7 3s7-1.3 7-3v-5M5 11.5v5c0 1.7 3.1 3 7 3s7-1.3 7-3v-5"/>',
  instant: '<path d="M13 3L5 13.5h6L10 21l8.5-11H12.5z"/>',
  table:
    '<circle cx="12" cy="12" r="8.5"/><circle cx="12" cy="12" r="3"/><path d="M12 3.5V9M12 15v5.5M3.5 12H9M15 12h5.5M6 6l3.9 3.9M18 18l-3.9-3.9M18 6l-3.9 3.9M6 18l3.9-3.9"/>',
  cards:
    '<path d="M12 4c2.5 4 7 5.5 7 9a3.5 3.5 0 0 1-6 2.3c.2 2 .8 3.5 2 4.7H9c1.2-1.2 1.8-2.7 2-4.7A3.5 3.5 0 0 1 5 13c0-3.5 4.5-5 7-9z"/>',
  fruits:
    '<circle cx="7.5" cy="16" r="3.8"/><circle cx="16.5" cy="17" r="3.8"/><path d="M8 12.2C9 8 11.5 5 15 3.5c1 4 1.5 7 1.5 9.7M15 3.5c2 0 4 .8 5 2.5-2 .8-4 .3-5-2.5z"/>',
  adventures: '<circle cx="12" cy="12" r="8.5"/><path d="M15.8 8.2l-2.3 5.3-5.3 2.3 2.3-5.3z"/>',
  legends: '<path d="M5 8h14M4 5h16M5 20h14M7 8v9M12 8v9M17 8v9M6 17h12"/>',
  sweets:
    '<circle cx="12" cy="12" r="4.2"/><path d="M8.3 10L4 7.5v9L8.3 14M15.7 10L20 7.5v9L15.7 14M9.8 13.8c2-.4 3.3-1.6 3.8-3.9"/>',
  fishing:
    '<path d="M3.5 12c3-5 9-6 13-1l3.5-3v8l-3.5-3c-4 5-10 4-13-1z"/><circle cx="8" cy="11" r=".7"/><path d="M11.5 9.5c1 1.5 1 3.5 0 5"/>',
  numbers:
    '<circle cx="9" cy="14" r="5.5"/><path d="M8 12l1.5-1v6M14.5 8.5a4.5 4.5 0 1 1 1.3 6.8M16 6.5h2.5L17 10"/>',
  crown: '<path d="M4 8l4 4 4-6.5L16 12l4-4-1.5 9.5h-13zM5.5 20.5h13"/>',
  trophy:
    '<path d="M7.5 4h9v6a4.5 4.5 0 0 1-9 0zM7.5 6H4c0 3.5 1.5 5 3.8 5M16.5 6H20c0 3.5-1.5 5-3.8 5M12 14.5V18M8.5 20.5c0-1.7 1.5-2.5 3.5-2.5s3.5.8 3.5 2.5z"/>',
  help: '<circle cx="12" cy="12" r="8.5"/><path d="M9.5 9.5c.3-3 5-2.8 5 0 0 2-2.5 2-2.5 4M12 16.5v.2"/>',
  terms: '<path d="M6 3.5h8.5L19 8v12.5H6zM14 3.5V8.5h5M9 12.5h6.5M9 16h6.5"/>',
  cashback:
    '<path d="M5 12a7 7 0 1 1 2 5M5 12l-2-2M5 12l2.3-1.8M12 8.5v7M14 10c-1-1-4-.8-4 .8 0 2 4 .8 4 2.7 0 1.6-3 1.8-4 .6"/>',
} as const;

/**
 * Taken from the keys of the table, so a new icon extends this type and the check below at once,
 * without a second list to keep in step.
 */
export type IconName = keyof typeof ICONS;

/**
 * Asks for own keys because names arrive as free text from a picture's address. With the in
 * operator, constructor would be found on the prototype and pass as an icon; here crown passes and
 * constructor does not. The result also narrows the type, so a checked name may go straight to
 * iconMarkup.
 */
export const isIconName = (name: string): name is IconName => Object.hasOwn(ICONS, name);

export const iconMarkup = (name: IconName, colour = '#ffffff') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="${colour}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">${ICONS[name]}</svg>`;
