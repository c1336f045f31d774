import { type RouteMap, stackScreens } from '@/common/navigation';
import type { KitRoutes } from '../routes';

/** The screens of a stack by the kit's route names, with the parameters that those take. */
export const kitScreens = (screens: RouteMap<KitRoutes>) => stackScreens<RouteMap<KitRoutes>, KitRoutes>(screens);
