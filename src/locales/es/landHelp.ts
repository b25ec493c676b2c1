/*
 * Supplies the Spanish help texts for the forms on land, shared ownership and building plots. It
 * is plain data without logic: a text is picked by its key. The English object is imported for its
 * type alone, so the import vanishes at compile time, while the annotation makes the compiler
 * reject a key that English lacks or one left out here. Texts for a whole section are plain
 * sentences, mostly on how it bears on use or value; texts for a single field open with a label in
 * bold and then say what to enter. Land and plots have separate area and view texts, since one
 * says terreno and the other solar.
 */
import type * as english from '../en/landHelp';

/**
 * The figures are worked rules. A rise of exactly 3 metres in 100 still counts as flat and exactly
 * 15 as gentle; 16 is steep. Four floors give 4 × 3 + 0.5 = 12.5 m. On 1,000 m², coverage of 0.30
 * allows a 300 m² footprint and a ratio of 1.50 allows 1,500 m² of floors, which is five full
 * storeys. Area means the whole property even for a part owner: for a 1/4 share of 800 m², enter
 * 800, 1 and 4, not 200. Option names inside the texts, such as Barbecho or Libre, have to match
 * the form's labels.
 */
export const landHelp: typeof english.landHelp = {
  // Land. In this file, words between double asterisks are shown in bold
  step3_help_p_view_field: 'Selecciona las características de tu terreno.',
  step3_help_p_exc_field: 'Selecciona las vistas de tu terreno.',
  info_land_basic_info:
    'El tipo, la superficie y la pendiente determinan cómo puede cultivarse el terreno y son la base de su valor.',
  info_land_type:
    '**Tipo de terreno**: Elige el tipo según lo que se cultiva en el terreno. Si no hay cultivo, elige "Campo de cultivo".',
  info_land_area:
    '**Superficie**: Es la superficie total del terreno en metros cuadrados, según la escritura. Aunque solo tengas una cuota, indica la superficie completa.',
  info_slope_condition:
    '**Pendiente**: Es lo que sube el terreno en 100 metros: hasta 3 metros es llano, hasta 15 la pendiente es suave y, por encima, pronunciada. El botón Detectar la estima con datos de altitud.',
  info_land_characteristics_section:
    'El entorno y las infraestructuras del terreno amplían sus posibles usos y aumentan su valor.',
  info_landscape_environment:
    '**Vistas**: Marca lo que se ve con claridad desde el terreno. Puedes elegir más de una opción.',
  info_additional_features:
    '**Equipamiento**: Marca lo que ya llega al terreno, como electricidad, agua o acceso rodado. No incluyas lo que solo está previsto.',
  info_location_accessibility_section:
    'Un terreno cercano a una carretera, a un núcleo urbano y al agua es más fácil de aprovechar y vale más. Indica las distancias en kilómetros.',
  info_distance_to_asphalt:
    '**Distancia a carretera asfaltada**: Es la distancia desde el linde del terreno hasta la carretera asfaltada más cercana. Los caminos de tierra no cuentan.',
  info_distance_to_settlement:
    '**Distancia a núcleo urbano**: Es la distancia desde el terreno hasta la aldea, el pueblo o el barrio habitado más cercano.',
  info_distance_to_water:
    '**Distancia a fuente de agua**: Es la distancia desde el terreno hasta el agua para riego más cercana, como un canal, un arroyo, una balsa o un pozo.',
  info_current_crop:
    '**Cultivo actual**: Elige el grupo del cultivo que ocupa la mayor parte del terreno esta campaña. Si está en descanso, elige Barbecho.',

  // Ownership
  info_ownership_status_section:
    'Una cuota es más difícil de vender que el inmueble entero, por lo que la forma de titularidad influye en el valor.',
  info_shared_ownership:
    '**Proindiviso**: Actívalo si en la escritura figura más de un propietario y cada uno tiene una cuota de la finca sin dividir.',
  info_share_ratios:
    '**Cuota propia y cuota total**: Indica los dos números de la fracción que figura en tu escritura. Para una cuota de 1/4, la cuota propia es 1 y la total es 4.',

  // Plots
  info_structural_situation:
    '**Estado de edificación**: Indica si el solar está vacío, tiene un edificio en uso o tiene una construcción abandonada. Tener que demoler retrasa la obra y la encarece.',
  info_plot_basic_info:
    'La calificación urbanística y la superficie determinan qué puede construirse en el solar y son la base de su valor.',
  info_zoning_type:
    '**Calificación urbanística**: Es el uso que el planeamiento asigna al solar, por ejemplo residencial o comercial. Figura en la cédula urbanística del ayuntamiento.',
  info_plot_area:
    '**Superficie**: Es la superficie total del solar en metros cuadrados, según la escritura. Aunque solo tengas una cuota, indica la superficie completa.',
  info_zoning_regulations_section:
    'Estos límites determinan cuánto puede construirse en el solar. Los encontrarás en la cédula urbanística del ayuntamiento.',
  info_max_height:
    '**Hmax (altura máxima)**: Es la mayor altura de edificación permitida en el solar. Se calcula a razón de 3 m por planta más 0,5 m de cubierta, de modo que 4 plantas equivalen a 12,5 m. Si el planeamiento no fija altura, elige Libre y no se aplicará ningún límite.',
  info_max_floor_permission:
    '**Máximo de plantas permitidas**: Es el mayor número de plantas sobre rasante que el planeamiento permite en el solar.',
  info_taks:
    '**TAKS (coeficiente de ocupación)**: Indica qué parte del solar puede ocuparse. Con un coeficiente de 0,30, en un solar de 1.000 m² el edificio puede ocupar 300 m² de suelo.',
  info_kaks:
    '**KAKS (edificabilidad)**: Determina la superficie total construible y, por tanto, el potencial de ingresos del solar. Con un coeficiente de 1,50, un solar de 1.000 m² admite 1.500 m² entre todas las plantas.',
  info_plot_characteristics_section:
    'Las vistas y las infraestructuras del solar influyen en el valor de lo que se construya en él.',
  info_plot_landscape: '**Vistas**: Marca lo que se ve con claridad desde el solar. Puedes elegir más de una opción.',
  info_plot_additional_features:
    '**Equipamiento**: Marca lo que el solar ya tiene, como electricidad, agua, alcantarillado o acceso rodado. No incluyas lo que solo está previsto.',
};
