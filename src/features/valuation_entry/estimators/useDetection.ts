import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { showMessage } from '@/core/messages';
import { useWrite } from '@/core/requests';
import { type Estimator, getTranslatedError } from './estimator';
import { roadEstimator, testGeocodingRoadService } from './road';
import { settlementEstimator, testSettlementDistanceService } from './settlement';
import { type SlopeResult, slopeEstimator, testElevationService } from './slope';

/** What an "Auto Detect" button runs. A result that arrives after its page has closed is dropped. */
export interface Detection {
  /**
   * True from the moment the button is pressed. The service is tested before it estimates, and the test takes time too.
   */
  isCalculating: boolean;
  detect(point: Coordinate): void;
}

const showFailure = (message: string) => showMessage({ message, type: 'danger' });

function useEstimator<Result>(estimator: Estimator<Result>, onResult: (result: Result) => void) {
  const { t } = useLanguageContext();
  const { isBusy: isCalculating, run } = useWrite('supersedes');

  function calculate(point: Coordinate) {
    void run(() => estimator.estimate(point), {
      onDone: onResult,
      onError(error) {
        console.error(estimator.failureLog, error);
        showFailure(getTranslatedError(estimator, error, t));
      },
    });
  }

  return { isCalculating, calculate };
}

/** `slopeData` keeps the last result while a new estimate runs, and if that estimate fails. */
export function useElevationSlope(onSlope: (category: number) => void): Detection & { slopeData?: SlopeResult } {
  const { t } = useLanguageContext();
  const probe = useWrite('supersedes');
  const [slopeData, setSlopeData] = useState<SlopeResult>();
  const { isCalculating, calculate } = useEstimator(slopeEstimator, (result) => {
    setSlopeData(result);
    onSlope(result.slopeCategory);
  });

  function detect(point: Coordinate) {
    void probe.run(testElevationService, {
      onDone: (isWorking) => (isWorking ? calculate(point) : showFailure(t.locale.elevation_access_denied)),
    });
  }

  return { isCalculating: probe.isBusy || isCalculating, detect, slopeData };
}

async function testDistanceServices() {
  const [hasRoads, hasSettlements] = await Promise.all([testGeocodingRoadService(), testSettlementDistanceService()]);
  return { hasRoads, hasSettlements };
}

type OnDistance = (distanceKm: number) => void;

/** Estimates the distances to a road and to a settlement, or only the one whose service works. */
export function useDistances(onRoad: OnDistance, onSettlement: OnDistance): Detection {
  const { t } = useLanguageContext();
  const probes = useWrite('supersedes');
  const road = useEstimator(roadEstimator, ({ distanceKm }) => onRoad(distanceKm));
  const settlement = useEstimator(settlementEstimator, ({ distanceKm }) => onSettlement(distanceKm));

  function detect(point: Coordinate) {
    void probes.run(testDistanceServices, {
      onDone({ hasRoads, hasSettlements }) {
        if (hasRoads) road.calculate(point);
        if (hasSettlements) settlement.calculate(point);
        if (!hasRoads && !hasSettlements) showFailure(t.locale.roads_api_disabled);
      },
    });
  }

  return { isCalculating: probes.isBusy || road.isCalculating || settlement.isCalculating, detect };
}
