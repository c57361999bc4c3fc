/** States, provinces and departments, in the order in which the forms offer them. */
export type StateOption = { readonly label: string; readonly value: string };

const listOf = (names: string): readonly StateOption[] =>
  names.split(', ').map((name) => ({ label: name, value: name }));

const STATES: ReadonlyMap<string | undefined, readonly StateOption[]> = new Map([
  [
    'AU',
    listOf(
      'New South Wales, Queensland, South Australia, Tasmania, Victoria, Western Australia, Australian Capital Territory, Northern Territory',
    ),
  ],
  [
    'AR',
    listOf(
      'Buenos Aires, Catamarca, Chaco, Chubut, Ciudad Autónoma de Buenos Aires, Córdoba, Corrientes, Entre Ríos, Formosa, Jujuy, La Pampa, La Rioja, Mendoza, Misiones, Neuquén, Río Negro, Salta, San Juan, San Luis, Santa Cruz, Santa Fe, Santiago del Estero, Tierra del Fuego, Tucumán',
    ),
  ],
  [
    'CO',
    listOf(
      'Amazonas, Antioquia, Arauca, Atlántico, Bogotá D.C., Bolívar, Boyacá, Caldas, Caquetá, Casanare, Cauca, Cesar, Chocó, Córdoba, Cundinamarca, Guainía, Guaviare, Huila, La Guajira, Magdalena, Meta, Nariño, Norte de Santander, Putumayo, Quindío, Risaralda, San Andrés y Providencia, Santander, Sucre, Tolima, Valle del Cauca, Vaupés, Vichada',
    ),
  ],
]);

const NONE: readonly StateOption[] = [];

/** Empty where players write their state themselves. */
export const getStateOptions = (countryCode?: string): readonly StateOption[] =>
  STATES.get(countryCode) ?? NONE;
