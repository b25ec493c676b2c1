import type { FavoriteItemCard } from './favoriteItemCard';

/** Whether a higher or a lower value of each figure is better. */
const BETTER = {
  InvestmentScore: 'higher',
  LocationAnalysisPoint: 'higher',
  PriceAnalysisPoint: 'higher',
  StructuralConditionPoint: 'higher',
  RegionalAnalysisTotalPoint: 'higher',
  InvestYield: 'higher',
  BuildingAge: 'lower',
  Room: 'higher',
  LivingRoom: 'higher',
  Price: 'lower',
  PricePerSquareMeter: 'lower',
  Area: 'higher',
} as const;

export type Figure = keyof typeof BETTER;
/** The figures in which a card leads. */
export type ComparisonFlags = ReadonlySet<Figure>;
type Figures = Partial<Pick<FavoriteItemCard, Figure | 'isForRent'>>;

const isFigure = (name: string): name is Figure => name in BETTER;
const FIGURES = Object.keys(BETTER).filter(isFigure);

/**
 * Returns a number that is greater for a better figure, or `undefined` for a missing one. The service also writes
 * missing figures as 0, except for the age.
 */
function merit(card: Figures, figure: Figure): number | undefined {
  const value = card[figure];
  if (value === undefined || (value <= 0 && figure !== 'BuildingAge')) return undefined;
  return BETTER[figure] === 'higher' ? value : -value;
}

/** A price is compared only with others of its kind: a month's rent with rents, and a sale with sales. */
const canCompare = (figure: Figure, a: Figures, b: Figures) =>
  a.isForRent === b.isForRent || (figure !== 'Price' && figure !== 'PricePerSquareMeter');

/**
 * For each card, the figures in which no other beats it. Ties mark every card concerned. The only rent among sales marks
 * none.
 */
export function bestOfList(cards: readonly Figures[]): ComparisonFlags[] {
  function isBest(card: Figures, figure: Figure) {
    const own = merit(card, figure);
    const rivals = cards.filter((other) => other !== card && canCompare(figure, card, other));
    return own !== undefined && rivals.length > 0 && rivals.every((rival) => own >= (merit(rival, figure) ?? own));
  }
  return cards.map((card) => new Set(FIGURES.filter((figure) => isBest(card, figure))));
}

/**
 * The figures in which `a` beats `b`. A tie marks neither card. If `b` lacks a figure, `a` beats it only where higher
 * is better: a known age or price does not beat an unknown one.
 */
export function createComparisonData(a: Figures, b: Figures): ComparisonFlags {
  return new Set(
    FIGURES.filter((figure) => {
      const own = merit(a, figure);
      const other = merit(b, figure) ?? (BETTER[figure] === 'higher' ? 0 : Number.POSITIVE_INFINITY);
      return own !== undefined && own > other && canCompare(figure, a, b);
    }),
  );
}
