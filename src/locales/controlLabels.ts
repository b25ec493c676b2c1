import { Languages } from './languages';

/** What screen readers call the controls that show no text. In alphabetical order. */
const labels = {
  levelUp: { tr: 'Bir üst bölge', en: 'One level up', es: 'Subir un nivel', pt: 'Subir um nível' },
  menu: { tr: 'Menü', en: 'Menu', es: 'Menú', pt: 'Menu' },
  myLocation: { tr: 'Konumum', en: 'My location', es: 'Mi ubicación', pt: 'A minha localização' },
};

export type ControlLabels = Readonly<Record<keyof typeof labels, string>>;

function labelsIn(code: 'tr' | 'en' | 'es' | 'pt'): ControlLabels {
  return Object.fromEntries(Object.entries(labels).map(([name, texts]) => [name, texts[code]])) as ControlLabels;
}

export const controlLabels: Record<Languages, ControlLabels> = {
  [Languages.Tr]: labelsIn('tr'),
  [Languages.En]: labelsIn('en'),
  [Languages.Es]: labelsIn('es'),
  [Languages.Pt]: labelsIn('pt'),
};
