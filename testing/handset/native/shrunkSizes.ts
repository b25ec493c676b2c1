// Where a box is sized by its content, CSS shrinks it to fit. React Native's Yoga lets a child that grows, or one
// with a percentage, stretch it over all the free room.
import { isScrollView, numberOr, type Sizes, type View } from '../view';
import { host } from './host';
import { applyStyle, yogaConfig } from './styles';
import { calculateLayout, mountedViews } from './viewTree';

type Axis = 'width' | 'height';

const AXES: Axis[] = ['width', 'height'];
const ENDS = { width: ['left', 'right'], height: ['top', 'bottom'] };

const isPercentage = (value: unknown) => typeof value === 'string' && value.endsWith('%');

function isSizedByContent({ props, parent }: View, axis: Axis): boolean {
  if (!parent || typeof props[axis] === 'number' || typeof props.aspectRatio === 'number') return false;
  if (props.position === 'absolute') {
    return !isPercentage(props[axis]) && !ENDS[axis].every((end) => (props[end] ?? props.inset ?? null) !== null);
  }
  const isMainAxis = String(parent.props.flexDirection).startsWith('row') === (axis === 'width');
  const followsParent = isMainAxis
    ? numberOr(props.flexGrow ?? props.flex, 0) > 0 && !isScrollView(parent)
    : (props.alignSelf ?? parent.props.alignItems ?? 'stretch') === 'stretch';
  return followsParent || isPercentage(props[axis]) ? isSizedByContent(parent, axis) : true;
}

/** The size that each view has when nothing is stretched so. A view with such a percentage of its own has none. */
export function shrunkSizes(): Sizes {
  const views = [...mountedViews.values()];
  const loosened = new Set<View>();
  for (const view of views) {
    const { props, mounted } = view;
    const axes = AXES.filter((axis) => isPercentage(props[axis]) && isSizedByContent(view, axis));
    if (!mounted || axes.length === 0) continue;
    applyStyle(mounted.yoga, { ...props, ...Object.fromEntries(axes.map((axis) => [axis, 'auto'])) });
    loosened.add(view);
  }

  const { ERRATA_ALL, ERRATA_STRETCH_FLEX_BASIS } = host.yoga;
  yogaConfig.setErrata(ERRATA_ALL & ~ERRATA_STRETCH_FLEX_BASIS);
  calculateLayout();
  const sizes: Sizes = new Map();
  for (const view of views)
    if (view.mounted && !loosened.has(view)) sizes.set(view, view.mounted.yoga.getComputedLayout());

  yogaConfig.setErrata(ERRATA_ALL);
  for (const { mounted, props } of loosened) if (mounted) applyStyle(mounted.yoga, props);
  calculateLayout();
  return sizes;
}
