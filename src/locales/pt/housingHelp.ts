/*
 * Explains in Portuguese how to fill in the valuation form for a flat or house, from type and
 * condition through rooms, areas and floors to amenities. Each entry is a fixed string found by
 * key, and the English object fixes which keys are needed. Numbered keys are items of a list and
 * mean little alone; they rely on an introducing text and on their order. The definitions also
 * lean on each other, since gross area, additional area and garden are described so that the same
 * square metres are not counted twice.
 */
import type * as english from '../en/housingHelp';

/**
 * For detached buildings, the introduction, the two list items and info_extra_area_note make up
 * one sentence: the second item ends in a comma and the note starts in lower case with "são área
 * adicional". Shown apart or in another order, they stop making sense. Garden area is plot minus
 * footprint, so a 500 m² plot with a 120 m² footprint gives 380. A T3 means 3 bedrooms and 1
 * living room. A ground floor with five storeys above totals 6 floors, yet the top one is number
 * 5. A south-east front is marked as south or east, not both.
 */
export const housingHelp: typeof english.housingHelp = {
  // Type and condition. In this file, words between double asterisks are shown in bold
  info_housing_property_type:
    'O tipo de habitação determina os comparáveis usados na avaliação. Escolha o que melhor a descreve.',
  info_housing_type:
    '**Tipo de habitação**: Escolha Apartamento se a habitação partilha o edifício com outras frações. Escolha Moradia se tem edifício e entrada próprios.',
  info_apartment_type:
    '**Tipo de apartamento**: Escolha Apartamento se a habitação ocupa um só piso. Um duplex tem dois pisos ligados por uma escada interior; no duplex invertido, o segundo fica abaixo da entrada.',
  info_property_condition_section:
    'Quem ocupa o imóvel e o seu estado de conservação influenciam tanto o valor como o prazo de venda.',
  info_usage_status: '**Situação de ocupação**: Indique como o imóvel é utilizado atualmente.',
  info_list_usage_status_1: '**Ocupado pelo proprietário**: No imóvel vive o proprietário ou a sua família.',
  info_list_usage_status_2: '**Com inquilino**: O imóvel tem um contrato de arrendamento em vigor.',
  info_list_usage_status_3: '**Devoluto**: Ninguém vive no imóvel e pode ser entregue de imediato.',
  info_structural_condition:
    '**Estado de conservação**: Considere a cozinha, as casas de banho, os pavimentos e as instalações. Escolha Normal se o desgaste é o próprio da idade, e outra opção apenas se estiver claramente melhor ou pior.',

  // Rooms and areas
  info_room_configuration_section: 'Conte separadamente os quartos, as salas e as casas de banho, tal como estão hoje.',
  info_room_count:
    '**N.º de quartos**: É o número de quartos de dormir e escritórios. Não conte salas, cozinha, casas de banho nem corredores. Para um T3, indique 3.',
  info_living_room_count_housing:
    '**N.º de salas**: É o número de zonas de estar principais. Uma sala com cozinha aberta conta como uma. Para um T3, indique 1.',
  info_bathroom_count:
    '**N.º de casas de banho**: É o número de divisões com duche ou banheira, incluindo as das suítes. Não conte as casas de banho de serviço.',
  info_area_information_section:
    'A área é um dos fatores que mais influenciam o valor. Indique separadamente a área coberta e a adicional, sem contar nada duas vezes.',
  info_apartment_gross_area:
    '**Área bruta (apartamentos)**: É a área dentro do perímetro exterior do apartamento, incluindo paredes e varandas. Não inclua partes comuns, como escadas, elevadores ou garagens.',
  info_detached_gross_area:
    '**Área bruta (moradias)**: É a soma da área coberta de todos os pisos, medida pelo exterior das paredes. Não inclua o jardim nem os terraços descobertos.',
  info_terrace_extra_area:
    '**Terraço/Área adicional**: São os espaços de uso exclusivo da habitação que não fazem parte da área bruta. Indique o total.',
  info_apartment_extra_areas: 'Nos apartamentos, são área adicional os seguintes espaços:',
  info_list_office_extra_areas_1: 'terraços descobertos e de cobertura',
  info_list_office_extra_areas_2: 'sótãos com acesso pelo interior da fração',
  info_list_office_extra_areas_3: 'arrecadações/carvoeiras anexas com mais de 20 m²',
  info_list_office_extra_areas_4: 'marquises e alpendres',
  info_list_office_extra_areas_5: 'pátios de uso exclusivo',
  info_list_office_extra_areas_6: 'garagens fechadas de uso exclusivo',
  info_detached_buildings: 'Nos edifícios independentes:',
  info_list_detached_extra_areas_1: 'os terraços, os alpendres e os sótãos ligados ao edifício',
  info_list_detached_extra_areas_2: 'os anexos, como garagens, arrecadações e telheiros,',
  info_extra_area_note:
    'são área adicional. Fora destes elementos, nunca considere como área adicional o jardim, o terreno nem as quotas de terreno.',
  info_garden_area: '**Área de jardim**: É o terreno ao ar livre de uso exclusivo da habitação.',
  info_list_garden_area_1: 'Numa moradia, subtraia à área do lote a área de implantação do edifício.',
  info_list_garden_area_2: 'Não conte os jardins comuns do edifício ou do condomínio.',

  // Building
  info_building_information_section:
    'A idade e a altura do edifício, bem como o piso em que a habitação se encontra, influenciam diretamente o seu valor.',
  info_building_age:
    '**Idade do edifício**: São os anos decorridos desde a conclusão da construção. As remodelações não a alteram. Se o edifício é novo, indique 0.',
  info_total_floor_count_housing:
    '**N.º total de pisos**: Coloque-se de frente para a entrada principal, conte o rés-do-chão como "1" e continue até ao último piso.',
  info_current_floor_housing: '**Piso**: O rés-do-chão conta como "0" e os pisos acima são numerados a partir de "1".',
  info_floor_counting_difference: 'Note a diferença: o rés-do-chão entra no total de pisos, mas o seu número é "0".',
  info_basement_exclusion: 'As caves e outros pisos abaixo da entrada não entram no total de pisos.',
  info_multiple_entrances:
    'Se o edifício tiver entradas a níveis diferentes, conte a partir da principal, a da morada oficial.',
  info_heating_system:
    '**Sistema de aquecimento**: O sistema que aquece a habitação influencia o conforto e as despesas e, por isso, o seu valor. Se houver mais do que um, por exemplo caldeira a gás e ar condicionado, assinale apenas o mais utilizado ao longo do ano.',
  info_energy_certification:
    '**Certificado energético**: É a classe indicada no certificado, de A (a mais eficiente) a G. Se ainda não existir, escolha Em curso, Isento ou Desconhecido.',
  info_building_facade:
    '**Orientação**: Assinale apenas as frentes livres da habitação, as que têm janelas. Escolha um único ponto cardeal por frente. Se uma frente estiver virada para um ponto intermédio, como sudeste, escolha só um dos dois vizinhos, sul ou nascente. Se o edifício for circular ou oval, considere-o um retângulo.',
  info_view_landscape:
    '**Vista**: Assinale o que se vê claramente da sala, dos quartos ou das varandas. Pode escolher mais do que uma opção. Não assinale o que só se vê da cobertura, de uma parte comum ou por uma abertura estreita entre edifícios.',

  // Facilities and contacts
  info_facilities_marking: 'Assinale apenas as comodidades que o imóvel tem hoje e que estão a funcionar.',
  info_list_housing_possibilities_1:
    '**Numa via principal / Numa avenida**: O edifício tem frente direta para uma via principal ou uma avenida.',
  info_list_housing_possibilities_2:
    '**Em condomínio fechado**: A habitação fica num recinto fechado com partes comuns e uma só administração.',
  info_list_housing_possibilities_3:
    '**Ginásio, parque infantil e piscina**: Devem pertencer ao edifício ou ao condomínio. Os equipamentos públicos próximos não contam.',
  info_list_housing_possibilities_4:
    '**Porteiro e segurança**: O edifício ou o condomínio tem pessoal permanente. As câmaras, por si só, não contam como segurança.',
  info_list_housing_possibilities_5:
    '**Estacionamento**: Há estacionamento exterior ou garagem para os moradores dentro da propriedade. O estacionamento na rua não conta.',
  info_list_housing_possibilities_6: '**Elevador e gerador**: Estão instalados, funcionam e servem a habitação.',
  info_list_housing_possibilities_7:
    '**Isolamento térmico, ar condicionado e lareira**: São elementos fixos que ficam no imóvel. Os aparelhos portáteis não contam.',
  info_contact_management_section:
    'Pode associar esta avaliação aos seus contactos. É opcional e não influencia o valor.',
};
