import { useSelector } from 'react-redux';
import { selectHasAreasControlFlag } from '@/account/state/permissions';
import { AREA_TYPE } from '@/addresses/model/areas';
import { createSelectAreaByAreaId } from '@/addresses/state/areas';
import { MapCircle, MapPolygon, MapPolyline } from '@/platform/map/MapOverlays';
import { useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';

export function AreaShapeConnected({ areaId }: { areaId: string }) {
  const { areaShapeFillColor, areaShapeStrokeColor } = useTheme();
  const definition = useSelector(createSelectAreaByAreaId(areaId))?.areaDefinition;
  const hasAreas = useSelector(selectHasAreasControlFlag);
  if (!definition || !hasAreas) return null;

  const line = { ...getTestId('area-shape'), strokeColor: areaShapeStrokeColor, strokeWidth: 3 };
  const nodes = definition.positionNodes ?? [];
  switch (definition.type) {
    case AREA_TYPE.CIRCLE:
      return (
        <MapCircle
          {...line}
          center={definition.position}
          fillColor={areaShapeFillColor}
          radius={definition.radius ?? 0}
        />
      );
    case AREA_TYPE.CORRIDOR:
      return <MapPolyline {...line} coordinates={nodes} />;
    case AREA_TYPE.POLYGON:
    case AREA_TYPE.RECTANGLE:
      return <MapPolygon {...line} coordinates={nodes} fillColor={areaShapeFillColor} />;
    default:
      return null;
  }
}
