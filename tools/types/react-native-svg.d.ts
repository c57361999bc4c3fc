// The library's types for browsers lack those of its properties and differ in the rest, while its components take the
// same properties everywhere. The check of the browser's files reads the phone's types, element by element.
export { default as Circle } from 'react-native-svg/lib/typescript/elements/Circle';
export { default as ClipPath } from 'react-native-svg/lib/typescript/elements/ClipPath';
export { default as Defs } from 'react-native-svg/lib/typescript/elements/Defs';
export { default as FeColorMatrix } from 'react-native-svg/lib/typescript/elements/filters/FeColorMatrix';
export { default as Filter } from 'react-native-svg/lib/typescript/elements/filters/Filter';
export { default as G } from 'react-native-svg/lib/typescript/elements/G';
export { default as LinearGradient } from 'react-native-svg/lib/typescript/elements/LinearGradient';
export { default as Mask } from 'react-native-svg/lib/typescript/elements/Mask';
export { default as Path, type PathProps } from 'react-native-svg/lib/typescript/elements/Path';
export { default as RadialGradient } from 'react-native-svg/lib/typescript/elements/RadialGradient';
export { default as Rect } from 'react-native-svg/lib/typescript/elements/Rect';
export { default as Stop } from 'react-native-svg/lib/typescript/elements/Stop';
export { default, type SvgProps } from 'react-native-svg/lib/typescript/elements/Svg';
export { default as Text } from 'react-native-svg/lib/typescript/elements/Text';
export { default as TSpan } from 'react-native-svg/lib/typescript/elements/TSpan';
export { SvgXml } from 'react-native-svg/lib/typescript/xml';
