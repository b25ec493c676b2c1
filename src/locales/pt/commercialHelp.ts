/*
 * Supplies the European Portuguese help texts for valuing shops, offices and warehouses. It is
 * plain data with no logic: code elsewhere picks a text by its key, and the value is the text for
 * that key. The English module is imported for its type alone, so the import leaves nothing behind
 * at run time and no English text is pulled in through it. The texts depend on one another,
 * because many of them say which neighbouring field a space belongs to. Changing one definition
 * therefore means checking the others that refer to it.
 */
import type * as english from '../en/commercialHelp';

/**
 * The area texts divide a shop so that no space is entered twice. With 80 m² at street level, a 20
 * m² mezzanine and a 30 m² cellar used just for stock, the ground floor is 80, the mezzanine 20,
 * storage 30 and lower floors 0, since that cellar is closed to customers. Floors follow two
 * counts: a ground floor with four storeys above gives a total of 5, while the top floor is number
 * 4. With loading gates of 3 m and 4.5 m, the entry height is 4.5. The office terrace text ends in
 * a colon and leads into a list.
 */
export const commercialHelp: typeof english.commercialHelp = {
  // Type and building. In this file, words between double asterisks are shown in bold
  info_commercial_type_section:
    'As lojas, os escritórios e os armazéns são avaliados de formas diferentes. A sua escolha determina as perguntas seguintes.',
  info_commercial_property_category:
    '**Categoria do imóvel comercial**: Escolha consoante a utilização: Loja para comércio e serviços, Escritório para trabalho administrativo e Armazém/Entreposto para mercadorias.',
  info_unit_type:
    '**Tipo de unidade**: Escolha Fração autónoma se é uma unidade com registo próprio dentro de um prédio, e Edifício independente se ocupa o prédio inteiro.',
  info_building_section:
    'A idade e o estado do edifício, bem como a posição do imóvel nele, influenciam as utilizações possíveis e o valor.',
  inf_building_condition:
    '**Estado do edifício (Novo / Usado):** Escolha Novo se nunca foi utilizado e Usado se já teve utilização.',
  info_warehouse_heating:
    '**Sistema de aquecimento:** O aquecimento de um armazém determina as mercadorias que pode guardar e os custos de exploração. Se o armazém e os escritórios forem aquecidos de forma diferente, ou houver mais do que um sistema, assinale apenas o mais utilizado ao longo do ano.',
  info_floor_type:
    '**Distribuição por pisos**: Escolha Um piso se todo o imóvel está ao mesmo nível, e Vários pisos se também tem mezanino, cave ou pisos superiores.',
  info_shop_location:
    '**Localização da loja**: Indique onde fica a entrada de clientes: ao nível da rua, abaixo do nível da rua ou dentro de um centro empresarial ou galeria.',
  info_total_floor_count:
    '**N.º total de pisos**: São os pisos de todo o edifício, do rés-do-chão ao último. Não conte as caves.',
  info_current_floor: '**Piso**: É o piso onde fica a entrada do imóvel. O rés-do-chão do edifício conta como "0".',

  // Offices
  info_office_room_count:
    '**N.º de gabinetes**: Num escritório, é o número de espaços de trabalho separados, como gabinetes e salas de reuniões.',
  info_non_living_areas: 'As copas, as casas de banho, os corredores e as arrecadações não contam como gabinetes.',
  info_studio_apartment: 'Se está a avaliar um estúdio (T0), indique 1 como número de gabinetes.',
  info_living_room_count:
    '**N.º de espaços abertos**: É o número de espaços amplos partilhados, como uma zona de trabalho aberta ou uma receção.',
  step4_ads_helper_h4: 'Visibilidade publicitária',
  info_advertisement_capability:
    '**Visibilidade publicitária**: Escolha o local mais movimentado de onde se veria um letreiro no imóvel. Se não for visível ou não for permitido, escolha a última opção.',
  info_gross_area:
    '**Área bruta**: É a área dentro do perímetro exterior do escritório, incluindo paredes, varandas, copa e casas de banho. Se tiver vários pisos, some-os. Não inclua os terraços nem as partes comuns do edifício, como átrio, escadas, elevadores ou garagem.',
  info_terrace_area: '**Área de terraço**: Nos escritórios, são área adicional os seguintes espaços:',

  // Shop areas
  info_ground_floor_area:
    '**Área coberta do rés-do-chão**: É a área bruta coberta do piso por onde entram os clientes. Indique os outros pisos e os espaços exteriores nos respetivos campos.',
  info_open_parking_area:
    '**Área de estacionamento exterior**: É o espaço ao ar livre da própria propriedade reservado aos veículos de clientes e funcionários. Indique apenas a parte de uso exclusivo do imóvel. Não contam os lugares na rua nem os parques partilhados com outros negócios.',
  info_open_garden_work_area:
    '**Área de trabalho exterior**: É o espaço ao ar livre que o negócio pode usar na sua atividade, por exemplo para mesas, exposição ou cargas. Indique apenas a parte que pertence ao imóvel ou que lhe está legalmente atribuída. Não conte o passeio nem o que já indicou como estacionamento.',
  info_mezzanine_area:
    '**Área de mezanino**: É a área do piso parcial construído dentro do pé-direito do rés-do-chão, com acesso pelo interior da loja.',
  info_upper_floors_area:
    '**Área dos pisos superiores**: É a área bruta dos pisos completos da loja situados acima do rés-do-chão e destinados a venda ou serviço. Se houver vários, some-os. Não inclua o mezanino nem os terraços descobertos, que têm campos próprios.',
  info_lower_floors_area:
    '**Área dos pisos inferiores**: É a área bruta dos pisos da loja situados abaixo do rés-do-chão e abertos ao público para venda ou serviço. Se houver vários, some-os. As caves usadas apenas para guardar mercadoria entram na área de armazém.',
  info_storage_area:
    '**Área de armazém**: É o espaço coberto, em qualquer piso, usado apenas para guardar mercadoria e fechado ao público.',
  info_open_terrace_area:
    '**Área de terraço descoberto**: É a área total dos terraços sem cobertura, no topo do edifício ou em qualquer piso, de uso exclusivo da loja. Não conte os terraços fechados, que fazem parte do respetivo piso, nem o que já indicou como área de trabalho exterior ou estacionamento.',
  info_main_building_external_area:
    '**Área coberta fora do edifício principal**: É a área total das construções fechadas separadas do edifício principal na mesma propriedade, como um armazém, uma oficina ou uma portaria. Não conte os telheiros abertos nem o que já indicou para o edifício principal.',

  // Surroundings and facades
  info_view_landscape_office:
    '**Vista**: Assinale o que se vê claramente das zonas de trabalho. Pode escolher mais do que uma opção.',
  info_location_feature:
    '**Tipo de localização**: Indique se o imóvel fica numa zona industrial, num parque de pequena indústria ou fora de ambos.',
  info_official_address_road:
    '**Via da morada oficial**: Escolha o tipo de via que consta da morada oficial do imóvel: rua, avenida ou via principal.',
  info_proximity_to_sea:
    '**Proximidade do mar**: O imóvel está na primeira linha se não houver outro edifício entre ele e a costa, e perto do mar se esta ficar a poucos minutos a pé.',
  info_busiest_road_facade:
    '**Largura da frente para a via mais movimentada**: É a largura em metros da frente virada para a via com mais peões e trânsito. Meça apenas a parte com montras ou portas.',
  info_other_facade_widths:
    '**Largura das restantes frentes**: É a largura total em metros das outras frentes com montras ou portas. Não conte as paredes cegas.',
  info_commercial_facilities:
    '**Comodidades**: Assinale as instalações, os sistemas de segurança e os serviços do imóvel ou do edifício. Não inclua o que o inquilino levará consigo.',

  // Warehouses
  info_warehouse_area_section:
    'A área de armazém e a de escritório são avaliadas de forma diferente, pelo que deve indicá-las separadamente.',
  info_warehouse_main_area:
    '**Área útil total de armazém (m²):** É o espaço coberto que pode ser usado para empilhamento, estantes e operações. Não inclua os escritórios.',
  info_warehouse_office_area:
    '**Área útil total de escritório (m²):** É o espaço coberto de escritórios dentro do armazém ou junto a ele.',
  info_warehouse_outdoor_section:
    'Os espaços exteriores facilitam a circulação de veículos e as cargas, e aumentam o valor do armazém.',
  info_warehouse_parking:
    '**Área de estacionamento exterior (m²):** É o espaço ao ar livre reservado a automóveis e camiões, que indica a capacidade de estacionamento do armazém.',
  info_warehouse_work_area:
    '**Área de trabalho exterior (m²):** É o espaço em redor do armazém que pode ser usado para estacionar, carregar e descarregar, armazenar ao ar livre ou manobrar camiões. Indique apenas a parte que pertence ao armazém e não conte o que já indicou como estacionamento exterior.',
  info_warehouse_height_section:
    'As alturas determinam os veículos que podem entrar no armazém e a quantidade de mercadoria que cabe.',
  info_entry_height:
    '**Altura da entrada (m):** É a altura livre dos portões ou passagens por onde entra a mercadoria. Determina se podem passar camiões e paletes de grande altura. Se houver vários portões, indique a altura do mais alto dos que são usados para cargas.',
  info_side_ceiling:
    '**Pé-direito lateral (m):** É a altura mínima do teto, medida a partir do chão junto às paredes laterais.',
  info_center_ceiling:
    '**Pé-direito central (m):** É a altura máxima do teto, normalmente medida a partir do chão no centro do armazém. Define o limite da armazenagem em altura e, por isso, das estantes a instalar. Com cobertura plana, é igual ao pé-direito lateral.',
};
