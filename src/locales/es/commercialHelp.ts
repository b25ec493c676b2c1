/*
 * Supplies the Spanish help texts for describing a commercial property before it is valued, from
 * building and floor questions through office and shop areas to warehouse heights. The module
 * holds one constant of fixed strings, with no functions, changing state or order of calls; a
 * caller picks a text by its key. The English module is imported for its types alone, so the
 * import is erased at compile time and loads no English text at run time. The entries depend on
 * each other through meaning: several area texts exclude what another field takes, so rewording
 * one can make a space count twice or nowhere.
 */
import type * as english from '../en/commercialHelp';

/**
 * The annotation makes the compiler reject a missing required key or one the English type does not
 * allow; it cannot check meaning. Shop areas must not overlap: 80 m² at ground level, a 20 m²
 * mezzanine and a 40 m² basement used only for stock go in as 80, 20 and 40 of storage, with
 * nothing under lower floors. Floor total and floor number start differently: a ground floor plus
 * four gives a total of 5, but the top floor is 4. A roof 6 m high at the side walls and 9 m at
 * the centre gives 6 and 9; a flat one repeats 6.
 */
export const commercialHelp: typeof english.commercialHelp = {
  // Type and building. In this file, words between double asterisks are shown in bold
  info_commercial_type_section:
    'Los locales, las oficinas y los almacenes se valoran de forma distinta. Lo que elijas aquí determina las preguntas siguientes.',
  info_commercial_property_category:
    '**Categoría del inmueble comercial**: Elige según su uso: Local/Tienda para comercio y servicios, Oficina/Despacho para trabajo administrativo y Almacén/Depósito para mercancías.',
  info_unit_type:
    '**Tipo de unidad**: Elige Unidad independiente si es una finca con escritura propia dentro de un edificio, y Edificio independiente si ocupa el edificio entero.',
  info_building_section:
    'La antigüedad y el estado del edificio, y el lugar que ocupa en él el inmueble, influyen en sus posibles usos y en su valor.',
  inf_building_condition:
    '**Estado del edificio (Obra nueva / Segunda mano):** Elige Obra nueva si nunca se ha utilizado y Segunda mano si ya ha tenido uso.',
  info_warehouse_heating:
    '**Sistema de calefacción:** La calefacción de un almacén determina qué mercancías puede guardar y cuánto cuesta mantenerlo. Si el almacén y las oficinas se calientan de forma distinta, o hay más de un sistema, marca solo el que más se usa a lo largo del año.',
  info_floor_type:
    '**Distribución en plantas**: Elige Una planta si todo el inmueble está al mismo nivel, y Varias plantas si además tiene entreplanta, sótano o plantas superiores.',
  info_shop_location:
    '**Situación del local**: Indica dónde está la entrada de clientes: a pie de calle, bajo el nivel de la calle o dentro de un centro de negocios o galería.',
  info_total_floor_count:
    '**N.º total de plantas**: Son las plantas de todo el edificio, desde la planta baja hasta la última. No cuentes los sótanos.',
  info_current_floor:
    '**Planta**: Es la planta en la que está la entrada del inmueble. La planta baja del edificio cuenta como "0".',

  // Offices
  info_office_room_count:
    '**N.º de despachos**: En una oficina, es el número de espacios de trabajo separados, como despachos y salas de reuniones.',
  info_non_living_areas: 'Las cocinas, los aseos, los pasillos y los trasteros no cuentan como despachos.',
  info_studio_apartment: 'Si valoras un estudio (0+1), indica 1 como número de despachos.',
  info_living_room_count:
    '**N.º de salas diáfanas**: Es el número de espacios amplios compartidos, como una zona de trabajo diáfana o una recepción.',
  step4_ads_helper_h4: 'Visibilidad publicitaria',
  info_advertisement_capability:
    '**Visibilidad publicitaria**: Elige el lugar más transitado desde el que se vería un rótulo en el inmueble. Si no se vería o no está permitido, elige la última opción.',
  info_gross_area:
    '**Superficie construida**: Es la superficie dentro del perímetro exterior de la oficina, incluidos muros, balcones, cocina y aseos. Si tiene varias plantas, súmalas. No incluyas las terrazas ni las zonas comunes del edificio, como vestíbulo, escaleras, ascensores o garaje.',
  info_terrace_area:
    '**Superficie de terraza**: En las oficinas y despachos, son superficie adicional los siguientes espacios:',

  // Shop areas
  info_ground_floor_area:
    '**Superficie cerrada en planta baja**: Es la superficie construida de la planta por la que entran los clientes. Indica las demás plantas y los espacios exteriores en sus propios campos.',
  info_open_parking_area:
    '**Superficie de aparcamiento exterior**: Es el espacio al aire libre de la propia finca reservado a los vehículos de clientes y empleados. Indica solo la parte de uso exclusivo del inmueble. No cuentan las plazas de la calle ni los aparcamientos compartidos con otros negocios.',
  info_open_garden_work_area:
    '**Superficie de trabajo exterior**: Es el espacio al aire libre que el negocio puede usar para su actividad, por ejemplo para mesas, exposición o carga. Indica solo la parte que pertenece al inmueble o que tiene asignada legalmente. No cuentes la acera ni lo ya indicado como aparcamiento.',
  info_mezzanine_area:
    '**Superficie de entreplanta**: Es la superficie de la planta parcial construida dentro de la altura de la planta baja, con acceso desde el interior del local.',
  info_upper_floors_area:
    '**Superficie de plantas superiores**: Es la superficie construida de las plantas completas del local situadas sobre la planta baja y destinadas a la venta o al servicio. Si hay varias, súmalas. No incluyas la entreplanta ni las terrazas descubiertas, que tienen su propio campo.',
  info_lower_floors_area:
    '**Superficie de plantas inferiores**: Es la superficie construida de las plantas del local situadas bajo la planta baja y abiertas al público para la venta o el servicio. Si hay varias, súmalas. Los sótanos usados solo para guardar mercancía van en la superficie de almacén.',
  info_storage_area:
    '**Superficie de almacén**: Es el espacio cerrado, en cualquier planta, que se usa solo para guardar mercancía y no está abierto al público.',
  info_open_terrace_area:
    '**Superficie de terraza descubierta**: Es la superficie total de las terrazas sin cubrir, en la azotea o en cualquier planta, de uso exclusivo del local. No cuentes las terrazas cerradas, que forman parte de su planta, ni lo ya indicado como zona de trabajo exterior o aparcamiento.',
  info_main_building_external_area:
    '**Superficie cerrada fuera del edificio principal**: Es la superficie total de las construcciones cerradas separadas del edificio principal dentro de la misma finca, como un almacén, un taller o una garita. No cuentes los cobertizos abiertos ni lo ya indicado para el edificio principal.',

  // Surroundings and facades
  info_view_landscape_office:
    '**Vistas**: Marca lo que se ve con claridad desde las zonas de trabajo. Puedes elegir más de una opción.',
  info_location_feature:
    '**Tipo de emplazamiento**: Indica si el inmueble está en un polígono industrial, en un polígono de pequeña industria o fuera de ambos.',
  info_official_address_road:
    '**Vía de la dirección oficial**: Elige el tipo de vía que figura en la dirección oficial del inmueble: calle, avenida o vía principal.',
  info_proximity_to_sea:
    '**Proximidad al mar**: El inmueble está en primera línea si no hay otro edificio entre él y la orilla, y cerca del mar si se llega dando un paseo corto.',
  info_busiest_road_facade:
    '**Ancho de fachada a la vía más transitada**: Es el ancho en metros de la fachada que da a la vía con más peatones y tráfico. Mide solo la parte con escaparates o puertas.',
  info_other_facade_widths:
    '**Ancho de las demás fachadas**: Es el ancho total en metros de las demás fachadas con escaparates o puertas. No cuentes los muros ciegos.',
  info_commercial_facilities:
    '**Equipamiento**: Marca las instalaciones, los sistemas de seguridad y los servicios del inmueble o de su edificio. No incluyas lo que se llevará el inquilino.',

  // Warehouses
  info_warehouse_area_section:
    'La superficie de almacén y la de oficinas se valoran de forma distinta, así que indícalas por separado.',
  info_warehouse_main_area:
    '**Superficie útil total de almacén (m²):** Es el espacio cerrado que puede usarse para apilado, estanterías y operaciones. No incluyas las oficinas.',
  info_warehouse_office_area:
    '**Superficie útil total de oficinas (m²):** Es el espacio cerrado de oficinas dentro del almacén o junto a él.',
  info_warehouse_outdoor_section:
    'Los espacios exteriores facilitan el movimiento de vehículos y la carga, y aumentan el valor del almacén.',
  info_warehouse_parking:
    '**Superficie de aparcamiento exterior (m²):** Es el espacio al aire libre reservado a coches y camiones, que indica la capacidad de aparcamiento del almacén.',
  info_warehouse_work_area:
    '**Superficie de trabajo exterior (m²):** Es el espacio alrededor del almacén que puede usarse para aparcar, cargar y descargar, almacenar al aire libre o maniobrar camiones. Indica solo la parte que pertenece al almacén y no cuentes lo ya indicado como aparcamiento exterior.',
  info_warehouse_height_section:
    'Las alturas determinan qué vehículos pueden entrar en el almacén y cuánta mercancía cabe.',
  info_entry_height:
    '**Altura de la entrada (m):** Es la altura libre de las puertas o pasos por los que entra la mercancía. Determina si pueden pasar camiones y palés de gran altura. Si hay varias puertas, indica la altura de la más alta de las que se usan para la carga.',
  info_side_ceiling:
    '**Altura del techo en los laterales (m):** Es la altura mínima del techo, medida desde el suelo junto a los muros laterales.',
  info_center_ceiling:
    '**Altura del techo en el centro (m):** Es la altura máxima del techo, normalmente medida desde el suelo en el centro del almacén. Marca el límite del almacenamiento en altura y, por tanto, de las estanterías. Con cubierta plana coincide con la altura en los laterales.',
};
