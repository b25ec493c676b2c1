/**
 * Gives the English guidance shown to someone describing a home for valuation, from its type and
 * rooms to areas, building, facilities and linked contacts. Keys ending in _section introduce a
 * group, the other info_ keys explain a field or a rule, and numbered info_list_ keys are the
 * items below such a text. Some sentences are spread over several keys, so their display order
 * matters as much as their wording. The texts also set the counting rules by which users fill in
 * the form, so a small change of wording can change the numbers they enter.
 */
export const housingHelp = {
  // Type and condition. In this file, words between double asterisks are shown in bold
  info_housing_property_type:
    'The type of a home decides which comparables it is valued against. Choose the one that describes it best.',
  info_housing_type:
    '**Housing Type**: Choose Flat for a home that shares its building with other units. Choose Detached House for a home with a building and an entrance of its own, such as a villa.',
  info_apartment_type:
    '**Apartment Type**: Choose Condo for a home on one floor. A duplex has two floors joined by inner stairs; in a reverse duplex the second floor lies below the entrance.',
  info_property_condition_section:
    'Who lives in a property and how well it is kept affect both its value and how quickly it sells.',
  info_usage_status: '**Usage Status**: Choose how the property is used today.',
  info_list_usage_status_1: "**Owner-Occupied**: The owner or the owner's family lives in the property.",
  info_list_usage_status_2: '**Tenant**: The property is let under a running lease.',
  info_list_usage_status_3: '**Vacant**: Nobody lives in the property, and it can be handed over at once.',
  info_structural_condition:
    '**Structural Condition**: Judge the kitchen, bathrooms, floors and installations. Choose Standard for the usual wear of its age, and another option only if it is clearly better or worse.',

  // Rooms and areas
  info_room_configuration_section: 'Count rooms, living rooms and bathrooms separately, as they are today.',
  info_room_count:
    '**Room Count**: The number of bedrooms and studies. Do not count living rooms, the kitchen, bathrooms or hallways. For a 3+1 home, enter 3.',
  info_living_room_count_housing:
    '**Living Room Count**: The number of main living areas. A living room with an open kitchen counts as one. For a 3+1 home, enter 1.',
  info_bathroom_count:
    '**Bathroom Count**: The number of rooms with a shower or a bath, en-suite bathrooms included. Do not count separate toilets.',
  info_area_information_section:
    "Area is one of the strongest factors in a property's value. Enter closed and extra areas separately, and count no area twice.",
  info_apartment_gross_area:
    "**Gross Area (Flats)**: The area inside the flat's outer walls, with the walls and balconies included. Leave out common areas such as stairs, lifts and car parks.",
  info_detached_gross_area:
    '**Gross Area (Detached Houses)**: The sum of the closed areas of all floors, measured from the outer walls. Leave out the garden and open terraces.',
  info_terrace_extra_area:
    '**Terrace/Extra Area**: Areas that only this home uses but that are not part of its gross area. Enter their total.',
  info_apartment_extra_areas: 'In apartment units, the following areas are extra areas:',
  info_list_office_extra_areas_1: 'open terraces and roof terraces',
  info_list_office_extra_areas_2: 'attic spaces reached from inside the unit',
  info_list_office_extra_areas_3: 'storage/coal cellar additions larger than 20m2',
  info_list_office_extra_areas_4: 'winter gardens and verandas',
  info_list_office_extra_areas_5: "patios reserved for the unit's own use",
  info_list_office_extra_areas_6: 'closed garages that belong to the unit alone',
  info_detached_buildings: 'In detached buildings;',
  info_list_detached_extra_areas_1: 'terraces, verandas and attic spaces attached to the building',
  info_list_detached_extra_areas_2: 'outbuildings such as garages, stores and sheds',
  info_extra_area_note:
    'are extra areas. You should definitely not consider garden and land areas and land shares outside these elements as extra areas.',
  info_garden_area: '**Garden Area**: The open ground that only this home uses.',
  info_list_garden_area_1: "For a detached house, subtract the building's footprint from the area of the plot.",
  info_list_garden_area_2: 'Do not count gardens shared with the rest of the building or the gated community.',

  // Building
  info_building_information_section:
    "The building's age and height, and the floor the home is on, directly affect its value.",
  info_building_age:
    '**Building Age**: The years that have passed since construction was completed. Renovation does not change it. For a new building, enter 0.',
  info_total_floor_count_housing:
    '**Total Floor Count**: Face the building\'s main entrance, count the entrance floor as "1" and count up to the top floor.',
  info_current_floor_housing:
    '**Current Floor**: The entrance floor counts as "0", and the floors above it are numbered from "1".',
  info_floor_counting_difference:
    'Note the difference: the entrance floor is part of the total floor count, but its own number is "0".',
  info_basement_exclusion: 'Basements and other floors below the entrance are not part of the total floor count.',
  info_multiple_entrances:
    'If the building has entrances on several levels, count from the main entrance, the one at its official address.',
  info_heating_system:
    '**Heating System**: The system that heats the home affects its comfort and its running costs, and so its value. If there is more than one, for example a gas combi boiler and an air conditioner, mark only the one used most over the year.',
  info_energy_certification:
    "**Energy Certification**: The class on the property's energy certificate, from A (most efficient) to G. If there is no certificate yet, choose In Process, Exempt or Unknown.",
  info_building_facade:
    "**Facade**: Mark only the home's open facades, those with windows. Choose one main direction for each facade. If a facade looks in an intermediate direction such as south-east, choose just one of its two neighbours, south or east. If the building's outline is circular or oval, think of it as a rectangle.",
  info_view_landscape:
    "**View**: Mark what can be seen clearly from the home's living room, rooms or balconies. You can choose more than one view. Do not mark a view that shows only from the roof or a common area, or through a narrow gap between buildings.",

  // Facilities and contacts
  info_facilities_marking: 'Mark only the facilities that the property has today and that are in working order.',
  info_list_housing_possibilities_1:
    '**On Main Road / On Avenue**: The building itself fronts a main road or an avenue.',
  info_list_housing_possibilities_2:
    '**In Gated Community**: The home is in an enclosed complex with shared grounds and one management.',
  info_list_housing_possibilities_3:
    '**Sports Hall, Playground and Pool**: They belong to the building or the community. Public facilities nearby do not count.',
  info_list_housing_possibilities_4:
    '**Attendant and Security**: The building or the community employs them permanently. Cameras alone do not count as security.',
  info_list_housing_possibilities_5:
    "**Parking**: There is an open or indoor car park for residents on the property's own grounds. Street parking does not count.",
  info_list_housing_possibilities_6:
    '**Elevator and Generator**: They are installed, in working order and serve the home.',
  info_list_housing_possibilities_7:
    '**Thermal Insulation, Air Conditioning and Fireplace**: They are fixed to the property and stay with it. Portable units do not count.',
  info_contact_management_section:
    'You can link this valuation to people in your contacts. This is optional and does not affect the value.',
};
