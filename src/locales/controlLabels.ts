import { Languages } from './languages';

/** What screen readers call the controls that show no text. In alphabetical order. */
const labels = {
  addPhoto: { tr: 'Fotoğraf ekle', en: 'Add a photo', es: 'Añadir una foto', pt: 'Adicionar uma fotografia' },
  chart: { tr: 'Grafik', en: 'Chart', es: 'Gráfico', pt: 'Gráfico' },
  codeDigit: { tr: 'Kod hanesi', en: 'Code digit', es: 'Dígito del código', pt: 'Dígito do código' },
  corner: { tr: 'Köşe', en: 'Corner', es: 'Vértice', pt: 'Vértice' },
  dialCode: { tr: 'Ülke kodu', en: 'Country code', es: 'Prefijo del país', pt: 'Indicativo do país' },
  dictate: { tr: 'Sesle yaz', en: 'Dictate', es: 'Dictar', pt: 'Ditar' },
  download: { tr: 'İndir', en: 'Download', es: 'Descargar', pt: 'Transferir' },
  drawArea: { tr: 'Alan çiz', en: 'Draw an area', es: 'Dibujar un área', pt: 'Desenhar uma área' },
  fitMap: { tr: 'Haritaya sığdır', en: 'Fit the map', es: 'Ajustar el mapa', pt: 'Ajustar o mapa' },
  handsFree: { tr: 'Sesli sohbet', en: 'Voice chat', es: 'Chat de voz', pt: 'Conversa por voz' },
  help: { tr: 'Yardım', en: 'Help', es: 'Ayuda', pt: 'Ajuda' },
  hidePassword: { tr: 'Şifreyi gizle', en: 'Hide password', es: 'Ocultar contraseña', pt: 'Ocultar palavra-passe' },
  legalNotices: { tr: 'Yasal duyurular', en: 'Legal notices', es: 'Avisos legales', pt: 'Avisos legais' },
  levelUp: { tr: 'Bir üst bölge', en: 'One level up', es: 'Subir un nivel', pt: 'Subir um nível' },
  like: { tr: 'Beğen', en: 'Like', es: 'Me gusta', pt: 'Gosto' },
  mapMarker: { tr: 'İşaret', en: 'Marker', es: 'Marcador', pt: 'Marcador' },
  markerCluster: { tr: 'İlan grubu', en: 'Group of listings', es: 'Grupo de anuncios', pt: 'Grupo de anúncios' },
  markAllRead: {
    tr: 'Tümünü okundu işaretle',
    en: 'Mark all as read',
    es: 'Marcar todo como leído',
    pt: 'Marcar tudo como lido',
  },
  menu: { tr: 'Menü', en: 'Menu', es: 'Menú', pt: 'Menu' },
  moreActions: { tr: 'Diğer işlemler', en: 'More actions', es: 'Más acciones', pt: 'Mais ações' },
  myLocation: { tr: 'Konumum', en: 'My location', es: 'Mi ubicación', pt: 'A minha localização' },
  nextMonth: { tr: 'Sonraki ay', en: 'Next month', es: 'Mes siguiente', pt: 'Mês seguinte' },
  nextWeek: { tr: 'Sonraki hafta', en: 'Next week', es: 'Semana siguiente', pt: 'Semana seguinte' },
  photo: { tr: 'Fotoğraf', en: 'Photo', es: 'Foto', pt: 'Fotografia' },
  previousMonth: { tr: 'Önceki ay', en: 'Previous month', es: 'Mes anterior', pt: 'Mês anterior' },
  previousWeek: { tr: 'Önceki hafta', en: 'Previous week', es: 'Semana anterior', pt: 'Semana anterior' },
  readAloud: { tr: 'Sesli oku', en: 'Read aloud', es: 'Leer en voz alta', pt: 'Ler em voz alta' },
  showMonth: { tr: 'Ayı göster', en: 'Show the month', es: 'Mostrar el mes', pt: 'Mostrar o mês' },
  showPassword: { tr: 'Şifreyi göster', en: 'Show password', es: 'Mostrar contraseña', pt: 'Mostrar palavra-passe' },
  sort: { tr: 'Sırala', en: 'Sort', es: 'Ordenar', pt: 'Ordenar' },
  stopListening: { tr: 'Dinlemeyi durdur', en: 'Stop listening', es: 'Dejar de escuchar', pt: 'Parar de ouvir' },
  stopReading: { tr: 'Okumayı durdur', en: 'Stop reading', es: 'Dejar de leer', pt: 'Parar de ler' },
  typing: {
    tr: 'Yanıt yazılıyor',
    en: 'Writing an answer',
    es: 'Escribiendo la respuesta',
    pt: 'A escrever a resposta',
  },
  view: { tr: 'Görüntüle', en: 'View', es: 'Ver', pt: 'Ver' },
  webPage: { tr: 'Web sayfası', en: 'Web page', es: 'Página web', pt: 'Página web' },
  zoomIn: { tr: 'Yakınlaştır', en: 'Zoom in', es: 'Acercar', pt: 'Aproximar' },
  zoomOut: { tr: 'Uzaklaştır', en: 'Zoom out', es: 'Alejar', pt: 'Afastar' },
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
