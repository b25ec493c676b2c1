import type { GroundFields } from '@/core/records/property';
import { settledShares, storedDeed } from './deed';

test.each<[GroundFields, unknown[]]>([
  [{ IsShareHolding: true, OwnedShareArea: 3, TotalShareArea: 8 }, [true, 3, 8]],
  [{ IsShareHolding: 1, OwnedShareArea: '1', TotalShareArea: '1' }, [true, 1, 2]],
  [{ IsShareHolding: true, OwnedShareArea: 3 }, [true, 1, 2]],
  [{ IsShareHolding: 0, OwnedShareArea: 3, TotalShareArea: 8 }, [false, 1, 1]],
  [{ OwnedShareArea: 3, TotalShareArea: 8 }, [undefined, 1, 1]],
])('the stored deed %j opens as %j', (stored, expected) => {
  const { sharedTitleDeed, ownedShareArea, totalShareArea } = storedDeed(stored);
  expect([sharedTitleDeed, ownedShareArea, totalShareArea]).toEqual(expected);
});

test.each([
  ['owned', '7', ['7', 8]],
  ['owned', '8', ['8', 9]],
  ['owned', '', [1, 8]],
  ['total', '6', [5, '6']],
  ['total', '5', [4, '5']],
  ['total', '', [1, 2]],
  ['total', 'abc', [1, 2]],
] as const)('of 5 in 8, the %s share typed as "%s" leaves %j', (field, text, expected) => {
  const name = `${field}ShareArea` as const;
  const deed = { sharedTitleDeed: true, ownedShareArea: 5, totalShareArea: 8 };
  const { ownedShareArea, totalShareArea } = settledShares({ ...deed, [name]: text }, name);
  expect([ownedShareArea, totalShareArea]).toEqual(expected);
});
