/*
 * Supplies the Spanish guidance for describing a home to be valued: its type and condition, rooms,
 * areas, building, orientation, views and facilities. Callers look up strings in one constant, and
 * the English module contributes only the type that the keys are checked against. Some entries are
 * whole explanations, while others are numbered list items or pieces of a longer sentence, so the
 * display order matters for those. The texts define what each figure means, and no code here
 * checks an answer, so a loosened definition would let differently measured homes be compared as
 * if they were alike.
 */
import type * as english from '../en/housingHelp';

/**
 * A 3+1 home means 3 rooms and 1 living room. A detached house with two 90 m² floors has 180 m²
 * built; if it covers 90 m² of a 500 m² plot, the garden is 410. Ground plus three floors gives a
 * total of 4 with the top floor numbered 3, basements left out. An annexed storeroom counts as
 * extra area only above 20 m², so exactly 20 does not. The detached-building intro, its two list
 * items and info_extra_area_note form one sentence: the lower-case starts and the comma closing
 * the second item are needed, and reordering them breaks it.
 */
export const housingHelp: typeof english.housingHelp = {
  // Type and condition. In this file, words between double asterisks are shown in bold
  info_housing_property_type:
    'El tipo de vivienda determina con qué comparables se valora. Elige el que mejor la describa.',
  info_housing_type:
    '**Tipo de vivienda**: Elige Piso si la vivienda comparte edificio con otras. Elige Casa independiente si tiene edificio y entrada propios, como un chalet.',
  info_apartment_type:
    '**Tipo de piso**: Elige Piso si la vivienda ocupa una sola planta. Un dúplex tiene dos plantas unidas por una escalera interior; en el dúplex invertido, la segunda queda por debajo de la entrada.',
  info_property_condition_section:
    'Quién ocupa el inmueble y cómo está conservado influyen tanto en su valor como en el plazo de venta.',
  info_usage_status: '**Situación de uso**: Indica cómo se usa actualmente el inmueble.',
  info_list_usage_status_1: '**Ocupado por el propietario**: En el inmueble vive el propietario o su familia.',
  info_list_usage_status_2: '**Con inquilino**: El inmueble tiene un contrato de alquiler en vigor.',
  info_list_usage_status_3: '**Vacío**: Nadie vive en el inmueble y puede entregarse de inmediato.',
  info_structural_condition:
    '**Estado de conservación**: Fíjate en la cocina, los baños, los suelos y las instalaciones. Elige Normal si el desgaste es el propio de su antigüedad, y otra opción solo si está claramente mejor o peor.',

  // Rooms and areas
  info_room_configuration_section: 'Cuenta por separado las habitaciones, los salones y los baños, tal como están hoy.',
  info_room_count:
    '**N.º de habitaciones**: Es el número de dormitorios y despachos. No cuentes salones, cocina, baños ni pasillos. Para una vivienda 3+1 (tres dormitorios y salón), indica 3.',
  info_living_room_count_housing:
    '**N.º de salones**: Es el número de zonas de estar principales. Un salón con cocina americana cuenta como uno. Para una vivienda 3+1, indica 1.',
  info_bathroom_count:
    '**N.º de baños**: Es el número de cuartos con ducha o bañera, incluidos los baños en suite. No cuentes los aseos.',
  info_area_information_section:
    'La superficie es uno de los factores que más influyen en el valor. Indica por separado la superficie cerrada y la adicional, sin contar nada dos veces.',
  info_apartment_gross_area:
    '**Superficie construida (pisos)**: Es la superficie dentro del perímetro exterior del piso, incluidos muros y balcones. No incluyas zonas comunes como escaleras, ascensores o garajes.',
  info_detached_gross_area:
    '**Superficie construida (casas independientes)**: Es la suma de la superficie cerrada de todas las plantas, medida por el exterior de los muros. No incluyas el jardín ni las terrazas descubiertas.',
  info_terrace_extra_area:
    '**Terraza/Superficie adicional**: Son los espacios de uso exclusivo de la vivienda que no forman parte de su superficie construida. Indica el total.',
  info_apartment_extra_areas: 'En los pisos, son superficie adicional los siguientes espacios:',
  info_list_office_extra_areas_1: 'terrazas descubiertas y azoteas',
  info_list_office_extra_areas_2: 'buhardillas con acceso desde el interior',
  info_list_office_extra_areas_3: 'trasteros/carboneras anejos de más de 20 m²',
  info_list_office_extra_areas_4: 'galerías acristaladas y porches',
  info_list_office_extra_areas_5: 'patios de uso exclusivo',
  info_list_office_extra_areas_6: 'garajes cerrados de uso exclusivo',
  info_detached_buildings: 'En los edificios independientes:',
  info_list_detached_extra_areas_1: 'las terrazas, los porches y las buhardillas unidos al edificio',
  info_list_detached_extra_areas_2: 'las construcciones auxiliares, como garajes, trasteros y cobertizos,',
  info_extra_area_note:
    'son superficie adicional. Fuera de estos elementos, no cuentes en ningún caso como superficie adicional el jardín, el terreno ni las cuotas de suelo.',
  info_garden_area: '**Superficie de jardín**: Es el terreno al aire libre de uso exclusivo de la vivienda.',
  info_list_garden_area_1: 'En una casa independiente, resta a la superficie del solar la que ocupa el edificio.',
  info_list_garden_area_2: 'No cuentes los jardines comunes del edificio o de la urbanización.',

  // Building
  info_building_information_section:
    'La antigüedad y la altura del edificio, y la planta en la que está la vivienda, influyen directamente en su valor.',
  info_building_age:
    '**Antigüedad del edificio**: Son los años transcurridos desde que terminó la construcción. Las reformas no la cambian. Si es obra nueva, indica 0.',
  info_total_floor_count_housing:
    '**N.º total de plantas**: Sitúate frente a la entrada principal, cuenta la planta baja como "1" y sigue hasta la última planta.',
  info_current_floor_housing: '**Planta**: La planta baja cuenta como "0" y las superiores se numeran a partir de "1".',
  info_floor_counting_difference:
    'Ten en cuenta la diferencia: la planta baja se incluye en el total de plantas, pero su número es "0".',
  info_basement_exclusion:
    'Los sótanos y demás plantas por debajo de la entrada no se incluyen en el total de plantas.',
  info_multiple_entrances:
    'Si el edificio tiene entradas a distintos niveles, cuenta desde la principal, la de su dirección oficial.',
  info_heating_system:
    '**Sistema de calefacción**: El sistema que calienta la vivienda influye en el confort y en los gastos y, por tanto, en su valor. Si hay más de uno, por ejemplo caldera de gas y aire acondicionado, marca solo el que más se usa a lo largo del año.',
  info_energy_certification:
    '**Certificado energético**: Es la calificación que figura en el certificado, de la A (la más eficiente) a la G. Si aún no lo tiene, elige En trámite, Exento o Desconocido.',
  info_building_facade:
    '**Orientación**: Marca solo las fachadas exteriores de la vivienda, las que tienen ventanas. Elige un único punto cardinal por fachada. Si una fachada mira a un punto intermedio, como el sureste, elige solo uno de los dos contiguos, sur o este. Si el edificio es circular u ovalado, considéralo un rectángulo.',
  info_view_landscape:
    '**Vistas**: Marca lo que se ve con claridad desde el salón, las habitaciones o los balcones. Puedes elegir más de una opción. No marques lo que solo se ve desde la azotea, desde una zona común o por un hueco estrecho entre edificios.',

  // Facilities and contacts
  info_facilities_marking: 'Marca solo el equipamiento que el inmueble tiene hoy y que está en funcionamiento.',
  info_list_housing_possibilities_1:
    '**En una vía principal / En una avenida**: El edificio da directamente a una vía principal o a una avenida.',
  info_list_housing_possibilities_2:
    '**En urbanización cerrada**: La vivienda está en un recinto cerrado con zonas comunes y una sola administración.',
  info_list_housing_possibilities_3:
    '**Gimnasio, parque infantil y piscina**: Deben pertenecer al edificio o a la urbanización. Las instalaciones públicas cercanas no cuentan.',
  info_list_housing_possibilities_4:
    '**Conserje y seguridad**: El edificio o la urbanización cuenta con personal permanente. Las cámaras por sí solas no cuentan como seguridad.',
  info_list_housing_possibilities_5:
    '**Aparcamiento**: Hay aparcamiento exterior o garaje para los residentes dentro de la finca. Aparcar en la calle no cuenta.',
  info_list_housing_possibilities_6:
    '**Ascensor y generador**: Están instalados, funcionan y dan servicio a la vivienda.',
  info_list_housing_possibilities_7:
    '**Aislamiento térmico, aire acondicionado y chimenea**: Son elementos fijos que se quedan en el inmueble. Los aparatos portátiles no cuentan.',
  info_contact_management_section:
    'Puedes vincular esta valoración a tus contactos. Es opcional y no influye en el valor.',
};
