import type { TextKey } from '@/locales';

const By = { Date: 10, Score: 20, Likes: 50 };
const Direction = { Ascending: 1, Descending: 2 };

export interface CommentOrder {
  value: number;
  label: TextKey;
  orderBy: number;
  sortBy: number;
}

// The names of the first two text keys say the opposite of their texts. The texts are right.
export const NEWEST: CommentOrder = {
  value: 1,
  label: 'order_date_asc',
  orderBy: By.Date,
  sortBy: Direction.Descending,
};

export const commentOrders: readonly CommentOrder[] = [
  NEWEST,
  { value: 2, label: 'order_date_desc', orderBy: By.Date, sortBy: Direction.Ascending },
  { value: 3, label: 'order_price_asc', orderBy: By.Score, sortBy: Direction.Ascending },
  { value: 4, label: 'order_price_desc', orderBy: By.Score, sortBy: Direction.Descending },
  { value: 5, label: 'order_like_desc', orderBy: By.Likes, sortBy: Direction.Descending },
];
