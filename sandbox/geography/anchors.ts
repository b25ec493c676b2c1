/**
 * Roughly where well-known places lie, as [latitude, longitude], by "City" for its counties and by "City/County" for
 * its districts. Their generated outlines grow around these points.
 */
// biome-ignore format: a table
export const anchors: Record<string, Record<string, [number, number]>> = {
  'İstanbul': {
    'Adalar': [40.868, 29.122], 'Arnavutköy': [41.235, 28.7], 'Ataşehir': [40.99, 29.125], 'Avcılar': [41.01, 28.72],
    'Bağcılar': [41.045, 28.84], 'Bahçelievler': [41.003, 28.845], 'Bakırköy': [40.978, 28.835],
    'Başakşehir': [41.1, 28.77], 'Bayrampaşa': [41.048, 28.903], 'Beşiktaş': [41.065, 29.022], 'Beykoz': [41.14, 29.15],
    'Beylikdüzü': [40.99, 28.64], 'Beyoğlu': [41.037, 28.97], 'Büyükçekmece': [41.05, 28.54], 'Çatalca': [41.29, 28.4],
    'Çekmeköy': [41.07, 29.26], 'Esenler': [41.058, 28.873], 'Esenyurt': [41.04, 28.665], 'Eyüpsultan': [41.17, 28.89],
    'Fatih': [41.015, 28.945], 'Gaziosmanpaşa': [41.073, 28.912], 'Güngören': [41.02, 28.878],
    'Kadıköy': [40.98, 29.058], 'Kağıthane': [41.087, 28.975], 'Kartal': [40.91, 29.195],
    'Küçükçekmece': [41.015, 28.785], 'Maltepe': [40.94, 29.145], 'Pendik': [40.92, 29.265],
    'Sancaktepe': [41.005, 29.23], 'Sarıyer': [41.17, 29.02], 'Silivri': [41.14, 28.2], 'Sultanbeyli': [40.968, 29.272],
    'Sultangazi': [41.115, 28.875], 'Şile': [41.11, 29.58], 'Şişli': [41.06, 28.987], 'Tuzla': [40.895, 29.315],
    'Ümraniye': [41.03, 29.125], 'Üsküdar': [41.035, 29.052], 'Zeytinburnu': [40.998, 28.908],
  },
  'Ankara': {
    'Akyurt': [40.13, 33.09], 'Altındağ': [39.97, 32.92], 'Ayaş': [40.02, 32.33], 'Bala': [39.5, 33.15],
    'Beypazarı': [40.17, 31.92], 'Çamlıdere': [40.49, 32.42], 'Çankaya': [39.885, 32.85], 'Çubuk': [40.28, 33.03],
    'Elmadağ': [39.9, 33.23], 'Etimesgut': [39.93, 32.66], 'Evren': [39.03, 33.78], 'Gölbaşı': [39.7, 32.8],
    'Güdül': [40.21, 32.25], 'Haymana': [39.38, 32.52], 'Kahramankazan': [40.2, 32.68], 'Kalecik': [40.15, 33.41],
    'Keçiören': [40.0, 32.85], 'Kızılcahamam': [40.47, 32.67], 'Mamak': [39.92, 32.95], 'Nallıhan': [40.19, 31.35],
    'Polatlı': [39.58, 32.14], 'Pursaklar': [40.06, 32.91], 'Sincan': [39.96, 32.55], 'Şereflikoçhisar': [38.98, 33.52],
    'Yenimahalle': [39.98, 32.77],
  },
  'İzmir': {
    'Aliağa': [38.8, 27.02], 'Balçova': [38.385, 27.055], 'Bayındır': [38.22, 27.65], 'Bayraklı': [38.475, 27.165],
    'Bergama': [39.14, 27.18], 'Beydağ': [38.09, 28.21], 'Bornova': [38.47, 27.24], 'Buca': [38.36, 27.21],
    'Çeşme': [38.29, 26.35], 'Çiğli': [38.5, 27.03], 'Dikili': [39.09, 26.92], 'Foça': [38.68, 26.81],
    'Gaziemir': [38.315, 27.135], 'Güzelbahçe': [38.345, 26.89], 'Karabağlar': [38.365, 27.11],
    'Karaburun': [38.57, 26.47], 'Karşıyaka': [38.48, 27.11], 'Kemalpaşa': [38.42, 27.44], 'Kınık': [39.07, 27.38],
    'Kiraz': [38.23, 28.23], 'Konak': [38.415, 27.14], 'Menderes': [38.19, 27.13], 'Menemen': [38.61, 27.07],
    'Narlıdere': [38.38, 26.99], 'Ödemiş': [38.23, 27.97], 'Seferihisar': [38.19, 26.86], 'Selçuk': [37.95, 27.37],
    'Tire': [38.08, 27.73], 'Torbalı': [38.17, 27.36], 'Urla': [38.3, 26.7],
  },
  'İstanbul/Kadıköy': {
    'Caferağa': [40.9855, 29.031], 'Osmanağa': [40.9935, 29.033], 'Rasimpaşa': [40.999, 29.029],
    'Hasanpaşa': [40.996, 29.044], 'Zühtüpaşa': [40.986, 29.045], 'Acıbadem': [41.003, 29.046],
    'Koşuyolu': [41.006, 29.035], 'Eğitim': [40.989, 29.051], 'Fikirtepe': [40.995, 29.053],
    'Dumlupınar': [40.992, 29.06], 'Fenerbahçe': [40.975, 29.044], 'Feneryolu': [40.982, 29.051],
    'Göztepe': [40.979, 29.064], 'Merdivenköy': [40.987, 29.07], 'Caddebostan': [40.968, 29.062],
    'Erenköy': [40.972, 29.076], 'Sahrayıcedit': [40.983, 29.082], '19 Mayıs': [40.976, 29.088],
    'Kozyatağı': [40.968, 29.093], 'Suadiye': [40.961, 29.082], 'Bostancı': [40.957, 29.095],
  },
  'Madrid/Madrid': {
    'Centro': [40.416, -3.704], 'Arganzuela': [40.398, -3.698], 'Retiro': [40.411, -3.676],
    'Salamanca': [40.43, -3.677], 'Chamartín': [40.459, -3.677], 'Tetuán': [40.46, -3.7], 'Chamberí': [40.435, -3.704],
    'Fuencarral-El Pardo': [40.52, -3.74], 'Moncloa-Aravaca': [40.444, -3.75], 'Latina': [40.39, -3.765],
    'Carabanchel': [40.378, -3.735], 'Usera': [40.378, -3.703], 'Puente de Vallecas': [40.385, -3.66],
    'Moratalaz': [40.407, -3.644], 'Ciudad Lineal': [40.445, -3.65], 'Hortaleza': [40.48, -3.64],
    'Villaverde': [40.345, -3.7], 'Villa de Vallecas': [40.355, -3.615], 'Vicálvaro': [40.395, -3.58],
    'San Blas-Canillejas': [40.433, -3.607], 'Barajas': [40.475, -3.575],
  },
  'Lisboa': {
    'Lisboa': [38.73, -9.15], 'Amadora': [38.76, -9.24], 'Odivelas': [38.8, -9.195], 'Oeiras': [38.71, -9.28],
    'Cascais': [38.72, -9.4], 'Sintra': [38.82, -9.37], 'Loures': [38.85, -9.14], 'Mafra': [38.95, -9.32],
    'Vila Franca de Xira': [38.93, -9.01], 'Arruda dos Vinhos': [38.98, -9.09],
    'Sobral de Monte Agraço': [39.01, -9.16], 'Torres Vedras': [39.1, -9.27], 'Alenquer': [39.08, -9.02],
    'Azambuja': [39.13, -8.89], 'Cadaval': [39.23, -9.08], 'Lourinhã': [39.24, -9.28],
  },
  'Lisboa/Lisboa': {
    'Santa Maria Maior': [38.713, -9.135], 'Misericórdia': [38.712, -9.148], 'Santo António': [38.722, -9.148],
    'Arroios': [38.729, -9.136], 'Estrela': [38.711, -9.165], 'Campo de Ourique': [38.72, -9.167],
    'Alcântara': [38.711, -9.183], 'Campolide': [38.733, -9.167], 'Avenidas Novas': [38.739, -9.149],
    'Areeiro': [38.742, -9.133], 'Alvalade': [38.753, -9.144], 'Lumiar': [38.77, -9.158], 'Olivais': [38.769, -9.118],
    'Marvila': [38.749, -9.112],
  },
  'Porto': {
    'Porto': [41.16, -8.61], 'Vila Nova de Gaia': [41.08, -8.59], 'Matosinhos': [41.21, -8.67], 'Maia': [41.24, -8.6],
    'Gondomar': [41.12, -8.5], 'Valongo': [41.21, -8.49], 'Vila do Conde': [41.33, -8.69],
    'Póvoa de Varzim': [41.41, -8.73], 'Santo Tirso': [41.32, -8.47], 'Paredes': [41.19, -8.38],
    'Penafiel': [41.16, -8.28], 'Felgueiras': [41.35, -8.2], 'Amarante': [41.27, -8.06], 'Baião': [41.16, -8.01],
  },
};
