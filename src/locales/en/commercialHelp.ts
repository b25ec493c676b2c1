export const commercialHelp = {
  // Type and building. In this file, words between double asterisks are shown in bold
  info_commercial_type_section:
    'Shops, offices and warehouses are valued in different ways. Your choice here decides the questions that follow.',
  info_commercial_property_category:
    '**Commercial Property Category**: Choose by what the property is built for: Shop/Store for retail and services, Office/Bureau for desk work, Warehouse/Storage for goods.',
  info_unit_type:
    '**Unit Type**: Choose Independent Section for one unit with its own deed in a larger building, and Detached for a property that takes up a whole building.',
  info_building_section:
    "The building's age and condition, and the property's place in it, affect how it can be used and what it is worth.",
  inf_building_condition:
    '**Building Condition (New / Second Hand):** Choose New for a building that has never been used, and Second Hand for one that has been used before.',
  info_warehouse_heating:
    '**Heating System:** The way a warehouse is heated decides which goods it can hold and what it costs to run. If the storage and office areas are heated differently, or there is more than one system, mark only the one used most over the year.',
  info_floor_type:
    '**Floor Type**: Choose Single Floor if the whole property is on one level, and Multi-story if it also has a mezzanine, a basement or upper floors.',
  info_shop_location:
    "**Shop Location**: Choose where the shop's customer entrance is: on street level, below street level, or inside a business center or arcade.",
  info_total_floor_count:
    '**Total Floor Count**: The number of floors of the whole building, from the entrance floor to the top. Do not count basements.',
  info_current_floor:
    '**Current Floor**: The floor on which the property\'s own entrance is. The building\'s entrance floor counts as "0".',

  // Offices
  info_office_room_count:
    '**Room Count**: The number of separate working spaces, such as private offices and meeting rooms.',
  info_non_living_areas: 'Kitchens, toilets, hallways and storerooms do not count as rooms.',
  info_studio_apartment: 'If you are valuing a studio type (0+1) residence, you should enter the room count as 1.',
  info_living_room_count:
    '**Living Room Count**: The number of large shared spaces, such as an open-plan working area or a reception hall.',
  step4_ads_helper_h4: 'Advertising Capability',
  info_advertisement_capability:
    '**Advertising Capability**: Choose the busiest place from which a sign on the property can be seen. If no sign can be seen or none is allowed, choose the last option.',
  info_gross_area:
    "**Gross Area**: The area inside the office's outer walls, with the walls, balconies, kitchen and toilets included. If the office has several floors, add them up. Leave out terraces and the building's common areas, such as the lobby, stairs, lifts and car park.",
  info_terrace_area: '**Terrace Area**: In offices/bureaus, the following areas are extra areas:',

  // Shop areas
  info_ground_floor_area:
    '**Ground Floor Closed Area**: The gross closed area of the floor on which customers enter the shop. Enter other floors and open areas in their own fields.',
  info_open_parking_area:
    "**Open Parking Area**: The open area on the property's own grounds that is kept for the cars of its customers and staff. Enter only the part that this property alone may use. Spaces on the street and car parks shared with other businesses do not count.",
  info_open_garden_work_area:
    '**Open Garden Working Area**: The open ground that the business may use for its work, such as for tables, displays or loading. Enter only the part that belongs to the property or is lawfully assigned to it. Do not count the pavement, or an area already entered as parking.',
  info_mezzanine_area:
    '**Mezzanine Area**: The area of the partial floor built within the height of the ground floor and reached from inside the shop.',
  info_upper_floors_area:
    '**Upper Normal Floors Area**: The total gross area of the full floors above the ground floor that belong to the shop and serve for sales or service. If there are several, add them up. Do not include the mezzanine or open terraces, which have their own fields.',
  info_lower_floors_area:
    '**Lower Normal Floors Area**: The total gross area of the floors below the ground floor that belong to the shop and are open to customers for sales or service. If there are several, add them up. Enter basements used only for keeping goods as storage area instead.',
  info_storage_area:
    '**Storage Area**: The closed area that is used only for keeping goods and is not open to customers, whichever floor it is on.',
  info_open_terrace_area:
    '**Open Terrace Area**: The total area of the uncovered terraces, on the roof or on any floor, that only this shop may use. Do not count a terrace that has been closed in, which belongs to the area of its floor, or open ground already entered as garden or parking.',
  info_main_building_external_area:
    "**External Closed Area Outside Main Building**: The total area of the closed structures that stand apart from the main building on the same grounds, such as a store, a workshop or a guard's hut. Do not count open-sided shelters, or any area already entered for the main building.",

  // Surroundings and facades
  info_view_landscape_office:
    '**View**: Mark what can be seen clearly from the working areas. You can choose more than one view.',
  info_location_feature:
    '**Location Feature**: State whether the property is within an industrial zone, within a small industrial park, or outside both.',
  info_official_address_road:
    "**Official Address Road**: Choose the kind of road named in the property's official address: a street, an avenue or a main road.",
  info_proximity_to_sea:
    '**Proximity to Sea**: The property is directly by the sea if no other building stands between it and the shore, and close to the sea if the shore is a short walk away.',
  info_busiest_road_facade:
    '**Open Facade Width to Busiest Road**: The width in meters of the shop front on the road with the most foot and vehicle traffic. Measure only the part with windows or doors.',
  info_other_facade_widths:
    "**Other Open Front Widths**: The total width in meters of the shop's other fronts with windows or doors. Do not count blind walls.",
  info_commercial_facilities:
    '**Facilities**: Mark the infrastructure, safety equipment and services that come with the property or its building. Leave out equipment that a tenant will take away.',

  // Warehouses
  info_warehouse_area_section: 'Storage space and office space are valued differently, so enter them separately.',
  info_warehouse_main_area:
    '**Total Usable Warehouse Area (m²):** The closed area that can be used for stacking, shelving and operations. Do not include offices.',
  info_warehouse_office_area: '**Total Usable Office Area (m²):** The closed office space in or beside the warehouse.',
  info_warehouse_outdoor_section: "Open areas make room for vehicles and loading, and add to a warehouse's value.",
  info_warehouse_parking:
    "**Open Parking Area (m²):** The open area kept for cars and trucks, which shows the warehouse's parking capacity.",
  info_warehouse_work_area:
    '**Open Garden Working Area (m²):** The outdoor area around the warehouse that can be used for parking, loading and unloading, open storage or maneuvering trucks. Enter only the part that belongs to the warehouse, and do not count an area already entered as open parking.',
  info_warehouse_height_section: 'Heights decide which vehicles can enter a warehouse and how much it can hold.',
  info_entry_height:
    '**Entry Height (m):** The clear height of the doors or passages through which goods enter the warehouse. It decides whether trucks and high pallet loads can pass. If there are several doors, enter the height of the highest one used for loading.',
  info_side_ceiling:
    '**Side Wall Ceiling Height (m):** The lowest ceiling height, measured from the floor near the side walls.',
  info_center_ceiling:
    '**Center Ceiling Height (m):** The highest ceiling height, usually measured from the floor in the middle of the warehouse. It sets the limit of vertical storage, and so of the racks that can be installed. Under a flat roof it equals the side wall ceiling height.',
};
