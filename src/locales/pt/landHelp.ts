/*
 * Contains the Portuguese guidance for valuing farmland and building plots, including shared
 * ownership and planning limits. Entries are constant strings chosen by key, checked against the
 * type of the English object. Farmland and plots have separate texts for area, view and
 * infrastructure, while the ownership texts are worded to suit either. Areas are asked for in
 * square metres and distances in kilometres, so the two units must not be mixed when wording is
 * edited. Numbers inside the sentences follow Portuguese style, with a point for thousands and a
 * comma for decimals.
 */
import type * as english from '../en/landHelp';

/**
 * The examples must stay arithmetically right: 4 floors × 3 m + 0.5 m is 12.5 m, 0.30 × 1,000 m²
 * is 300 m² of ground, and 1.50 × 1,000 m² is 1,500 m² over the floors, which would be five floors
 * of 300. Slope limits include their upper value: a 3 m rise is flat, 15 m is gentle and 16 m is
 * steep. Owners of a share still enter the full area: a quarter of 2,000 m² is entered as 2,000
 * with shares 1 and 4, not as 500. Quoted choices such as Pousio and Livre must match the form's
 * labels.
 */
export const landHelp: typeof english.landHelp = {
  // Land. In this file, words between double asterisks are shown in bold
  step3_help_p_view_field: 'Selecione as características do seu terreno.',
  step3_help_p_exc_field: 'Selecione as vistas do seu terreno.',
  info_land_basic_info:
    'O tipo, a área e o declive determinam como o terreno pode ser cultivado e são a base do seu valor.',
  info_land_type:
    '**Tipo de terreno**: Escolha o tipo consoante a cultura existente no terreno. Se não houver cultura, escolha "Campo de cultivo".',
  info_land_area:
    '**Área**: É a área total do terreno em metros quadrados, conforme o registo predial. Mesmo que detenha apenas uma quota, indique a área completa.',
  info_slope_condition:
    '**Declive**: É quanto o terreno sobe em 100 metros: até 3 metros é plano, até 15 o declive é suave e, acima disso, acentuado. O botão Detetar estima-o com dados de altitude.',
  info_land_characteristics_section:
    'A envolvente e as infraestruturas do terreno alargam as utilizações possíveis e aumentam o seu valor.',
  info_landscape_environment:
    '**Vista**: Assinale o que se vê claramente do terreno. Pode escolher mais do que uma opção.',
  info_additional_features:
    '**Infraestruturas e localização**: Assinale o que já chega ao terreno, como eletricidade, água ou acesso rodoviário. Não inclua o que está apenas previsto.',
  info_location_accessibility_section:
    'Um terreno próximo de uma estrada, de uma povoação e de água é mais fácil de aproveitar e vale mais. Indique as distâncias em quilómetros.',
  info_distance_to_asphalt:
    '**Distância a estrada alcatroada**: É a distância da estrema do terreno à estrada alcatroada mais próxima. Os caminhos de terra não contam.',
  info_distance_to_settlement:
    '**Distância a povoação**: É a distância do terreno à aldeia, vila ou zona habitada mais próxima.',
  info_distance_to_water:
    '**Distância a fonte de água**: É a distância do terreno à água para rega mais próxima, como um canal, uma ribeira, uma charca ou um poço.',
  info_current_crop:
    '**Cultura atual**: Escolha o grupo da cultura que ocupa a maior parte do terreno nesta campanha. Se estiver em repouso, escolha Pousio.',

  // Ownership
  info_ownership_status_section:
    'Uma quota é mais difícil de vender do que o imóvel inteiro, pelo que a forma de titularidade influencia o valor.',
  info_shared_ownership:
    '**Compropriedade**: Ative esta opção se o registo indicar mais do que um proprietário e cada um detiver uma quota do prédio indiviso.',
  info_share_ratios:
    '**Quota detida e quota total**: Indique os dois números da fração que consta do registo. Para uma quota de 1/4, a quota detida é 1 e a total é 4.',

  // Plots
  info_structural_situation:
    '**Estado de edificação**: Indique se o lote não tem construção, tem um edifício em uso ou tem uma construção abandonada. Ter de demolir atrasa a obra e aumenta o seu custo.',
  info_plot_basic_info:
    'A qualificação do solo e a área determinam o que pode ser construído no lote e são a base do seu valor.',
  info_zoning_type:
    '**Qualificação do solo**: É o uso que o plano urbanístico atribui ao lote, por exemplo habitação ou comércio. Consta da informação urbanística da câmara municipal.',
  info_plot_area:
    '**Área**: É a área total do lote em metros quadrados, conforme o registo predial. Mesmo que detenha apenas uma quota, indique a área completa.',
  info_zoning_regulations_section:
    'Estes limites determinam quanto pode ser construído no lote. Encontra-os na informação urbanística da câmara municipal.',
  info_max_height:
    '**Hmax (altura máxima)**: É a maior altura de construção permitida no lote. Calcula-se à razão de 3 m por piso mais 0,5 m de cobertura, pelo que 4 pisos equivalem a 12,5 m. Se o plano não fixar a altura, escolha Livre e não será aplicado qualquer limite.',
  info_max_floor_permission:
    '**Máximo de pisos permitidos**: É o maior número de pisos acima do solo que o plano permite no lote.',
  info_taks:
    '**TAKS (índice de ocupação)**: Indica a parte do lote que pode ser ocupada. Com um índice de 0,30, num lote de 1.000 m² o edifício pode ocupar 300 m² de solo.',
  info_kaks:
    '**KAKS (índice de utilização)**: Determina a área total de construção e, por isso, o potencial de rendimento do lote. Com um índice de 1,50, um lote de 1.000 m² permite 1.500 m² no conjunto dos pisos.',
  info_plot_characteristics_section:
    'A vista e as infraestruturas do lote influenciam o valor do que nele for construído.',
  info_plot_landscape: '**Vista**: Assinale o que se vê claramente do lote. Pode escolher mais do que uma opção.',
  info_plot_additional_features:
    '**Infraestruturas e localização**: Assinale o que o lote já tem, como eletricidade, água, saneamento ou acesso rodoviário. Não inclua o que está apenas previsto.',
};
