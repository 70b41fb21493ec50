import ResourceController from '@/locale';
import { afterNextFrame } from '@/platform/screen';
import { coverApp } from '@/utils/underLoader';

/** Changes what the lists show, which may take a slow phone a moment, with the loader over them. */
export function changeLists(change: () => void | Promise<void>): void {
  const uncover = coverApp(ResourceController.get('Loader.Message.FilteringGames'));
  afterNextFrame(async () => {
    try {
      await change();
    } finally {
      uncover();
    }
  });
}
