/**
 * Holds what the assistant says in four languages and the patterns that link a question to a
 * topic. A text is looked up by its numeric language code, and a topic joins a name, a pattern and
 * its texts, so the name can lead on to matching cards. Placeholders such as {place}, {price} and
 * {rent} stay in the texts, since nothing here replaces them. The order of the topics matters
 * because the patterns overlap: "Help me find an agent" fits both support and agents, and support
 * stands first. The last pattern matches even an empty question, so it has to stay last.
 */
type Texts = Record<1 | 2 | 3 | 4, string>;

/** In the order of the service's language codes: Turkish, English, Spanish, Portuguese. */
const texts = (tr: string, en: string, es: string, pt: string): Texts => ({ 1: tr, 2: en, 3: es, 4: pt });

/**
 * The underscores are Markdown emphasis, as the double asterisks are in the topics below. A
 * translation needs both the opening and the closing one.
 */
export const sampleNotice = texts(
  '_Bu örnek bir yanıttır._',
  '_This is a sample answer._',
  '_Esta es una respuesta de ejemplo._',
  '_Esta é uma resposta de exemplo._',
);

/** The first topic whose words are in the question answers it; the last takes what is left. */
export const topics = [
  {
    name: 'sampler',
    words: /cards|kartlar|tarjetas|cartões/iu,
    text: texts(
      'İşte her türden bir kart.',
      'Here is one card of every kind.',
      'Aquí tienes una tarjeta de cada tipo.',
      'Aqui está um cartão de cada tipo.',
    ),
  },
  {
    name: 'valuation',
    words: /location|konum|ubicación|localização/iu,
    text: texts(
      'Teşekkürler. **{place}** bölgesinde konutların metrekaresi yaklaşık **{price}**. Değerlemeler kartlarda açılır.',
      'Thank you. Homes in **{place}** are worth about **{price}** a square metre. Valuations open from their cards.',
      'Gracias. Las viviendas de **{place}** valen unos **{price}** por metro cuadrado. Las valoraciones se abren desde sus tarjetas.',
      'Obrigado. As casas em **{place}** valem cerca de **{price}** por metro quadrado. As avaliações abrem-se nos seus cartões.',
    ),
  },
  {
    name: 'support',
    words: /support|help|tavorin|destek|yardım|soporte|ayuda|suporte|ajuda/iu,
    text: texts(
      'Tavorin mülkleri değerler, bölgeleri analiz eder ve danışman bulur. Destek ekibine aşağıdan yazabilirsiniz.',
      'Tavorin values properties, analyses areas and finds agents. You can write to the support team below.',
      'Tavorin valora inmuebles, analiza zonas y encuentra agentes. Puedes escribir al equipo de soporte aquí abajo.',
      'A Tavorin avalia imóveis, analisa zonas e encontra agentes. Pode escrever à equipa de apoio aqui em baixo.',
    ),
  },
  {
    name: 'agents',
    words: /agent|danışman|emlakçı|consultor|asesor/iu,
    text: texts(
      '**{place}** çevresinde öne çıkan danışmanlar bunlar. Puanları şunlara dayanır:\n\n- pazarlama süresi\n- satış fiyatları\n- müşteri yorumları',
      'These agents stand out around **{place}**. Their scores rest on:\n\n- how fast they sell\n- their sale prices\n- what their clients say',
      'Estos agentes destacan en **{place}**. Su puntuación se basa en:\n\n- su rapidez de venta\n- sus precios de venta\n- las opiniones de sus clientes',
      'Estes agentes destacam-se em **{place}**. A pontuação baseia-se:\n\n- na rapidez de venda\n- nos preços de venda\n- nas opiniões dos clientes',
    ),
  },
  {
    name: 'listings',
    words: /invest|invert|invers|yatırım|fırsat|o(pp|p)ortuni|yield|getiri|rentabil|market value|piyasa|mercado/iu,
    text: texts(
      '**{place}** çevresinde puanı en yüksek ilanlar bunlar. Bölgede metrekare yaklaşık **{price}**.',
      'These listings score best around **{place}**, where a square metre costs about **{price}**.',
      'Estos anuncios son los mejor puntuados en **{place}**, donde el metro cuadrado cuesta unos **{price}**.',
      'Estes anúncios têm a melhor pontuação em **{place}**, onde o metro quadrado custa cerca de **{price}**.',
    ),
  },
  {
    name: 'demographics',
    words: /demogr|educa|eğitim|nüfus|escolaridade/iu,
    text: texts(
      '**{place}** sakinlerinin yaş, eğitim ve gelir dağılımı aşağıdaki kartta.',
      'The card below shows the age, education and income of the people who live in **{place}**.',
      'La tarjeta muestra la edad, la educación y los ingresos de quienes viven en **{place}**.',
      'O cartão mostra a idade, a escolaridade e o rendimento de quem vive em **{place}**.',
    ),
  },
  {
    name: 'location',
    words: /worth|value|sell for|could i get|değer|eder|\bvale|valor/iu,
    text: texts(
      'Memnuniyetle değerlerim. Mülk **{place}** bölgesindeki şu adreste mi?',
      'I will gladly value it. Is the property at this address in **{place}**?',
      'Con gusto lo valoro. ¿Está el inmueble en esta dirección de **{place}**?',
      'Avalio-o com todo o gosto. O imóvel fica nesta morada em **{place}**?',
    ),
  },
  {
    name: 'trend',
    words: /^/,
    text: texts(
      '**{place}** bölgesinde konut piyasası şöyle:\n\n- Satış: m² başına **{price}**\n- Kira: m² başına aylık **{rent}**\n\nFiyatların seyri aşağıdaki kartta.',
      'This is the housing market in **{place}**:\n\n- Sale: **{price}** a m²\n- Rent: **{rent}** a m² each month\n\nThe card below shows how prices have moved.',
      'Así está el mercado de la vivienda en **{place}**:\n\n- Venta: **{price}** por m²\n- Alquiler: **{rent}** por m² al mes\n\nLa tarjeta muestra la evolución de los precios.',
      'Este é o mercado da habitação em **{place}**:\n\n- Venda: **{price}** por m²\n- Arrendamento: **{rent}** por m² por mês\n\nO cartão mostra a evolução dos preços.',
    ),
  },
] as const;

/**
 * Because the list is `as const`, this is a union of the exact entries, and Topic['name'] is a
 * union of literal names rather than plain string. A new entry therefore widens that union, and a
 * record keyed by it, such as the one that holds the card builders, stops compiling until it has
 * the new key too.
 */
export type Topic = (typeof topics)[number];

/**
 * Locale tags under the same codes as the texts, so localeOf[2] is 'en-US' and belongs to the
 * English wording. The keys also decide which codes isLanguage accepts, so this must keep an entry
 * for every language that has texts.
 */
export const localeOf = texts('tr-TR', 'en-US', 'es-ES', 'pt-PT');

/**
 * Narrows a plain number to a key that is sure to find a text. The `in` operator compares the code
 * as a property name, so 1 to 4 pass, while 0, 5, 2.5 and NaN do not. Check a code here before
 * using it as an index, or the lookup can give undefined.
 */
export const isLanguage = (code: number): code is keyof Texts => code in localeOf;
