// Without a graphics card, painting the page takes as long as all the rest, and nobody looks at it.
(frameElement as HTMLElement).style.opacity = '0';
