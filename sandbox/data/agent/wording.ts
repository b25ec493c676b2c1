import type { AboutDetail } from '@/core/records/user';
import { Country } from '../../geography';

const list = (text: string) => text.split(', ');

/** Who lives in each country, and what they write of their agents, from content to let down. */
export const locals = {
  [Country.Turkey]: {
    women: list('Elif, Zeynep, Derya, Burcu, Gül, Esra, Merve, Pınar, Sevgi, Aslı, Ceren, Nilgün, Özge, Hande, Tuğba'),
    men: list('Kerem, Burak, Emre, Hakan, Serkan, Mert, Onur, Cem, Levent, Tolga, Barış, Volkan, Umut, Orhan, Sinan'),
    surnames: list(
      'Öztürk, Şahin, Demir, Çelik, Kaya, Arslan, Doğan, Koç, Kurt, Özdemir, Erdem, Güneş, Aksoy, Bulut, Yavuz, Polat, Ünal, Acar, Tunç, Sezer',
    ),
    offices: list(
      'Çınar Emlak, Pusula Gayrimenkul, Anahtar Konut, Mavi Kapı Emlak, Ufuk Gayrimenkul, Lale Yatırım, Köşe Taşı Emlak, Fener Konut',
    ),
    dialCode: '+90533',
    praise: [
      'Evimizi üç haftada, istediğimiz fiyata yakın sattı. Her adımda bilgi verdi.',
      'Bölgeyi çok iyi tanıyor. Fiyat konusunda bizi doğru yönlendirdi.',
      'Tapu işlemlerinde de yanımızdaydı. Güler yüzlü ve ulaşılabilir bir danışman.',
      'Fotoğraflar ve ilan çok özenliydi; ilk hafta altı kişi evi gördü.',
    ],
    complaints: ['Satış tamamlandı ama geri dönüşler bazen gecikti.', 'Süreç beklediğimizden uzun sürdü.'],
  },
  [Country.Spain]: {
    women: list('Lucía, Carmen, Marta, Elena, Paula, Irene, Nuria, Rocío, Silvia, Alba'),
    men: list('Javier, Pablo, Sergio, Álvaro, Diego, Raúl, José, Andrés, Iván, Marcos'),
    surnames: list('Navarro, Núñez, Romero, Ortega, Molina, Serrano, Vidal, Castro, Iglesias, Prieto, Lozano, Marín'),
    offices: list('Fincas del Olmo, Llave Maestra, Hogares Brisa, Inmobiliaria Almendro, Casas del Mirador'),
    dialCode: '+3461',
    praise: [
      'Vendió nuestro piso en un mes y nos mantuvo informados en todo momento.',
      'Conoce el barrio como nadie y acertó con el precio.',
      'Trato cercano y muy profesional, también en la notaría.',
    ],
    complaints: ['La venta salió bien, aunque a veces tardaba en contestar.', 'Esperábamos más visitas.'],
  },
  [Country.Portugal]: {
    women: list('Inês, Joana, Mariana, Beatriz, Rita, Catarina, Sofia, Leonor, Teresa, Filipa'),
    men: list('Tiago, João, Miguel, Rui, Nuno, Duarte, Gonçalo, Pedro, Vasco, Bruno'),
    surnames: list('Ferreira, Almeida, Carvalho, Pinto, Teixeira, Moreira, Correia, Lopes, Fonseca, Matos, Neves'),
    offices: list('Casas do Rio, Chave Azul, Imobiliária Andorinha, Lar do Sobreiro, Portas do Mar'),
    dialCode: '+35191',
    praise: [
      'Vendeu o nosso apartamento num mês e esteve sempre disponível.',
      'Conhece muito bem a zona e ajudou-nos a definir o preço.',
      'Acompanhamento impecável até à escritura.',
    ],
    complaints: ['A venda correu bem, mas as respostas demoravam.', 'Contávamos com mais visitas.'],
  },
};

export type Locals = (typeof locals)[keyof typeof locals];

export const profileTexts = (county: string, years: number): AboutDetail[] => [
  {
    language: 1,
    slogan: 'Doğru fiyat, hızlı satış',
    about: `<p><b>${years} yıldır</b> ${county} bölgesinde konut alım satımına aracılık ediyorum.</p><ul><li>Verilere dayalı fiyatlandırma</li><li>Profesyonel fotoğraf ve tanıtım</li><li>Tapuya kadar haftalık rapor</li></ul>`,
  },
  {
    language: 2,
    slogan: 'The right price, a quick sale',
    about: `<p>I have been selling homes in ${county} for <b>${years} years</b>.</p><ul><li>Prices that rest on data</li><li>Professional photographs and marketing</li><li>A weekly report until the deed is signed</li></ul>`,
  },
  {
    language: 3,
    slogan: 'Precio justo, venta rápida',
    about: `<p>Llevo <b>${years} años</b> vendiendo viviendas en ${county}.</p><ul><li>Precios basados en datos</li><li>Fotografía y promoción profesionales</li><li>Un informe semanal hasta la firma</li></ul>`,
  },
  {
    language: 4,
    slogan: 'Preço certo, venda rápida',
    about: `<p>Há <b>${years} anos</b> que vendo casas em ${county}.</p><ul><li>Preços baseados em dados</li><li>Fotografia e divulgação profissionais</li><li>Um relatório semanal até à escritura</li></ul>`,
  },
];
