/**
 * An option, such as a view or a kind of heating, that is found in homes at the place. `Id` is its code. If `Value` is
 * 1, the option is usual there. In `ApartmentTypes`, an option is usual if its `Value` is any number at all. The
 * valuation wizard takes its default choices from the usual options.
 */
export interface Occurrence {
  Id?: number | null;
  Value?: number | null;
}

export interface RoomSuggestion {
  Room?: number | null;
  ComparableArea?: number | null;
  ComparableAreaMin?: number | null;
  ComparableAreaMax?: number | null;
}

/** The figures whose usual range the service sends, such as `RoomMin` and `RoomMax`. */
export type UsualFigure = 'Room' | 'ComparableArea' | 'Age' | 'FloorCount';

/**
 * The figures whose lowest and highest known values the service sends, such as `AbsoluteRoomMin` and `AbsoluteRoomMax`.
 */
export type SeenFigure = UsualFigure | 'LivingRoom' | 'BathRoom' | 'ExtraArea' | 'FloorNumber';

type Ranges = { [Bound in `${UsualFigure | `Absolute${SeenFigure}`}${'Min' | 'Max'}`]?: number | null };

/** What the homes around a point are like. 0 stands for an unknown number. */
export interface CommonFeaturesAnswer extends Ranges {
  /** Whether the service considers the home at the point a detached house. */
  IsDetachedHouse?: boolean | null;
  /** Whether the facades affect the value here. */
  Facade?: boolean | null;
  Room?: number | null;
  LivingRoom?: number | null;
  BathRoom?: number | null;
  ComparableArea?: number | null;
  Age?: number | null;
  FloorCount?: number | null;
  EnergyCertificationTypeId?: number | null;
  Views?: Occurrence[] | null;
  HeatingTypes?: Occurrence[] | null;
  Possibilities?: Occurrence[] | null;
  StructureCondition?: Occurrence[] | null;
  ApartmentTypes?: Occurrence[] | null;
  RoomSuggestions?: RoomSuggestion[] | null;
}

/** The housing complexes near a point. A first row of nulls stands for the homes outside any complex. */
export interface ComplexSearchAnswer {
  Total?: number | null;
  Data?: { ComplexId?: number | null; SiteName?: string | null }[] | null;
}

/** A building of a parcel, as the cadastre has it. */
export interface CadastralBuilding {
  blok?: string | null;
  /** The number of independent units. */
  bagimsizBolumSayisi?: number | null;
  /** The form of ownership. */
  zeminKmdurum?: string | null;
}

/** An independent unit of a building. */
export interface CadastralUnit {
  no?: string | null;
  /** The floor: a number, "Zemin" or "2. Bodrum". */
  kat?: string | null;
  /** What the unit is used for. */
  nitelik?: string | null;
}
