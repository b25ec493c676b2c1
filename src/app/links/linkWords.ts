/** The words of the web site's paths, in its four languages. */
export const linkWords = {
  languages: ['tr', 'es-ES', 'pt-PT', 'en'],
  valuation: ['property-value', 'valor-de-la-propiedad', 'valor-da-propriedade', 'emlak-degeri'],
  listing: ['emlak', 'property', 'imovel', 'inmueble'],
  learn: ['ogren', 'learn', 'aprender', 'saber'],
  solutions: ['solutions', 'solucoes', 'soluciones', 'cozumler'],
  agents: ['agents', 'agentes', 'emlak-danismani'],
  directPages: ['danisman', 'agents', 'agentes', 'properties', 'blog', 'article', 'artigo', 'yazi', 'articulo'],
  demography: ['demografi', 'demography', 'demografia'],
  analysis: ['analisis', 'analysis', 'analise', 'analiz'],
  index: ['indice', 'index', 'endeks'],
};

/** The order matters: "valor-de-mi-parcela" stands in two lists, and the first wins. */
export const wizardLinks = [
  {
    screen: 'ValuationAddPlot',
    kind: 'plot',
    words: ['valor-de-mi-terreno', 'valor-de-mi-parcela', 'value-of-my-field', 'arazimin-degeri'],
  },
  {
    screen: 'ValuationAddLand',
    kind: 'land',
    words: ['valor-de-mi-parcela', 'valor-da-minha-parcela', 'value-of-my-land', 'arsamin-degeri'],
  },
  {
    screen: 'ValuationAddHousing',
    kind: 'housing',
    words: ['valor-de-mi-casa', 'valor-da-minha-casa', 'value-of-my-home', 'evimin-degeri'],
  },
  {
    screen: 'ValuationAddCommercial',
    kind: 'commercial',
    words: ['valor-de-mi-comercio', 'valor-da-minha-loja', 'value-of-my-commercial', 'ticarimin-degeri'],
  },
] as const;

export const tabLinks = [
  { screen: 'Valuations', word: 'portfolio' },
  { screen: 'Agents', word: 'agents' },
  { screen: 'Investment', word: 'investments' },
] as const;
